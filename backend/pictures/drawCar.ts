/*
 * Turns a model's measures, paint, wheel and view into SVG text. The chosen view draws the content
 * and fills a definitions object on the way, and both end up in one picture.
 */
import type { CarView } from './car/CarView.ts';
import { createCar, type Measures } from './car/createCar.ts';
import { createPaint } from './car/createPaint.ts';
import { drawAboveView } from './car/drawAboveView.ts';
import { drawSideView } from './car/drawSideView.ts';
import { drawThreeQuarterView } from './car/drawThreeQuarterView.ts';
import type { Wheel } from './car/drawWheel.ts';
import { createDefinitions } from './drawing/createDefinitions.ts';
import { writePicture } from './drawing/writePicture.ts';

export type CarPicture = Measures & {
  /** Any colour, as #RRGGBB. */
  paint: string;
  wheel: Wheel;
  view: 'side' | 'threeQuarter' | 'above';
};

/**
 * The Record type makes the compiler ask for a drawer as soon as a view is added to CarPicture.
 */
const views: Record<CarPicture['view'], CarView> = {
  side: drawSideView,
  threeQuarter: drawThreeQuarterView,
  above: drawAboveView,
};

/** A model's picture as SVG text. */
export function drawCar({ paint, wheel, view, ...measures }: CarPicture) {
  // New for each picture, so one car's definitions don't pile up in the next.
  const definitions = createDefinitions();
  const { frame, content } = views[view](createCar(measures), createPaint(paint), wheel, definitions);
  return writePicture(frame, definitions, content);
}
