import type { Point } from '../drawing/path.ts';

export type Spot = readonly [x: number, y: number, z: number];

const DISTANCE = 1300;
const TURN = (42 * Math.PI) / 180;
const TILT = (7 * Math.PI) / 180;

/**
 * Looks at the ground `aim` before the rear axle, from the near side, turned to the nose. Of a spot's numbers the
 * third is how far it lies off the car's middle, towards the camera. Points come out with y downwards.
 */
export const createCamera =
  (aim: number) =>
  ([x, y, z]: Spot): Point => {
    const along = x - aim;
    const right = along * Math.cos(TURN) - z * Math.sin(TURN);
    const closer = along * Math.sin(TURN) + z * Math.cos(TURN);
    const up = y * Math.cos(TILT) - closer * Math.sin(TILT);
    const depth = closer * Math.cos(TILT) + y * Math.sin(TILT);
    const scale = DISTANCE / (DISTANCE - depth);
    return [right * scale, -up * scale];
  };
