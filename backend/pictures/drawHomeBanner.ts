import { createDefinitions } from './drawing/createDefinitions.ts';
import { writePicture } from './drawing/writePicture.ts';
import { drawScene, type Parked } from './place/drawScene.ts';
import { night } from './place/sceneries.ts';

const WIDTH = 375;
const HEIGHT = 212;

const car: Parked = {
  body: 'crossover',
  length: 423,
  axleDistance: 264,
  height: 161.5,
  paint: '#10A3C8',
  wheel: 1,
};

/** The picture over the home page: a street at night, dark enough below the car for a white title. */
export function drawHomeBanner() {
  const definitions = createDefinitions();
  const scene = drawScene(night, car, definitions, {
    width: WIDTH,
    height: HEIGHT,
    horizon: 118.5,
    sun: { x: 263, y: 64.5, radius: 41 },
    car: { scale: 0.51, nose: 358.7, ground: 140.5 },
  });
  return writePicture({ left: 0, top: 0, width: WIDTH, height: HEIGHT }, definitions, scene);
}
