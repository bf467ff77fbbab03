import { FONT_SCALE, SCREEN_HEIGHT, SCREEN_WIDTH } from './metrics';

/** The window for which every size of the design is meant. */
export const DESIGN_WIDTH = 375;
export const DESIGN_HEIGHT = 667;

/** Sizes grow up to those of the largest phone: a tablet has more room, not larger letters. */
const WIDTH = Math.min(SCREEN_WIDTH, 440);
const HEIGHT = Math.min(SCREEN_HEIGHT, 956);

export const scaleVertical = (size = 1) => (size * HEIGHT) / DESIGN_HEIGHT;
export const scaleHorizontal = (size = 1) => (size * WIDTH) / DESIGN_WIDTH;

/** Whole, so that a small circle is never drawn a pixel higher than wide. */
export function scaleCircle(diameter: number) {
  const size = Math.round(scaleHorizontal(diameter));
  return { width: size, height: size, borderRadius: size / 2 };
}

// The system enlarges text by itself; dividing by its scale keeps the proportions of the design.
export const scaleFontSize = (size = 1) => scaleHorizontal(size / FONT_SCALE);
export const scaleLineHeight = (size = 1) => scaleVertical(size / FONT_SCALE);

export const SCREEN_PADDING = scaleHorizontal(20);
export const WIDTH_WITH_PADDING = SCREEN_WIDTH - 2 * SCREEN_PADDING;
