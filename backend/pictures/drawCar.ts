import { createCar, type Measures } from './car/createCar.ts';
import { createPaint } from './car/createPaint.ts';
import { drawSideView } from './car/drawSideView.ts';
import type { Wheel } from './car/drawWheel.ts';

export type CarPicture = Measures & {
  /** Any colour, as #RRGGBB. */
  paint: string;
  wheel: Wheel;
  view: 'side' | 'threeQuarter' | 'above';
};

const views = { side: drawSideView, threeQuarter: drawSideView, above: drawSideView };

/** A model's picture as SVG text. Phones leave out filters, masks, blend modes and texts: there are none in it. */
export function drawCar({ paint, wheel, view, ...measures }: CarPicture) {
  const { width, height, content } = views[view](createCar(measures), createPaint(paint), wheel);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
}
