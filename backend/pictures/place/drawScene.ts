import { createCar, type Measures } from '../car/createCar.ts';
import { createPaint } from '../car/createPaint.ts';
import { drawThreeQuarterView } from '../car/drawThreeQuarterView.ts';
import type { Wheel } from '../car/drawWheel.ts';
import type { Definitions } from '../drawing/createDefinitions.ts';
import { drawPlace, type PlaceComposition } from './drawPlace.ts';
import type { Scenery } from './sceneries.ts';

export type Parked = Measures & { paint: string; wheel: Wheel };

type Composition = PlaceComposition & {
  /** The car's scale, its nose from the left and the ground under its front wheel. */
  car: { scale: number; nose: number; ground: number };
};

/** A place with a car in front of it. */
export function drawScene(
  scenery: Scenery,
  parked: Parked,
  definitions: Definitions,
  composition: Composition,
) {
  const { car } = composition;
  const view = drawThreeQuarterView(createCar(parked), createPaint(parked.paint), parked.wheel, definitions);

  return [
    drawPlace(scenery, definitions, composition),
    `<g transform="translate(${car.nose - view.nose * car.scale} ${car.ground - view.ground * car.scale}) scale(${car.scale})">${view.content}</g>`,
  ].join('');
}
