import type { Stop } from '../drawing/createDefinitions.ts';

const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));

const mixColors = (from: string, to: string, share: number) =>
  `#${channels(from)
    .map((value, index) => Math.round(value + (channels(to)[index] - value) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;

/** A paint in light and shade. Dark shades would make a light paint look dirty: it takes softer, bluer ones. */
export function createPaint(hex: string) {
  const [red, green, blue] = channels(hex).map((value) => (value / 255) ** 2.2);
  const isLight = 0.2126 * red + 0.7152 * green + 0.0722 * blue > 0.5;
  const shade = isLight ? '#1B2A3A' : '#050E1A';
  const strength = isLight ? 0.62 : 1;
  return {
    hex,
    isLight,
    up: (share: number) => mixColors(hex, '#F8FCFE', share),
    down: (share: number) => mixColors(hex, shade, share * strength),
    night: (offset: number, share: number): Stop => [offset, shade, share * strength],
  };
}

export type Paint = ReturnType<typeof createPaint>;
