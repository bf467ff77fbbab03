import { createCar } from './car/createCar.ts';
import { createPaint } from './car/createPaint.ts';
import { drawSideView } from './car/drawSideView.ts';
import { createDefinitions } from './drawing/createDefinitions.ts';
import { writePicture } from './drawing/writePicture.ts';
import { drawPlace } from './place/drawPlace.ts';
import { sceneries } from './place/sceneries.ts';

const WIDTH = 343;
const HEIGHT = 168;
const ROAD = '#A3B1B0';

const car = createCar({ body: 'minivan', length: 505, axleDistance: 318, height: 179 });
const CAR_SCALE = 0.44;

/** The car that is on its way to a customer who has paid. */
export function drawRoad() {
  const definitions = createDefinitions();
  const { hills } = sceneries;
  const place = {
    ...hills,
    ground: [ROAD, ROAD] as [string, string],
    silhouettes: hills.silhouettes.slice(0, 2),
  };
  const view = drawSideView(car, createPaint('#C8692F'), 3, definitions);
  const left = (WIDTH - view.frame.width * CAR_SCALE) / 2 - view.frame.left * CAR_SCALE;

  return writePicture(
    { left: 0, top: 0, width: WIDTH, height: HEIGHT },
    definitions,
    [
      drawPlace(place, definitions, {
        width: WIDTH,
        height: HEIGHT,
        horizon: 126,
        sun: { x: 264, y: 49, radius: 29 },
      }),
      `<path d="M2 159H${WIDTH}" stroke="#FFFFFF" stroke-width="2" stroke-dasharray="18 10"/>`,
      `<g transform="translate(${left} 150) scale(${CAR_SCALE})">${view.content}</g>`,
    ].join(''),
  );
}
