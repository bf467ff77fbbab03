/*
 * Turns fixed heights around the window foot into gradient offsets, where the roof is 0 and the
 * sill 1. With a roof at 140 and a sill at 20, a height of 80 becomes 0.5. Stops must keep rising,
 * so windowFoot - 37 has to stay above the 0.82 mark.
 */
import type { Stop } from '../drawing/createDefinitions.ts';
import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';

/** The paint from the roof down to the sill. */
export function getBodyStops({ roof, sill, windowFoot }: Car, { hex, up, down }: Paint): Stop[] {
  const at = (y: number) => (roof - y) / (roof - sill);
  return [
    [0, up(0.62)],
    [0.06, up(0.34)],
    [at(windowFoot + 14), up(0.2)],
    [at(windowFoot - 6), up(0.22)],
    [at(windowFoot - 15), up(0.04)],
    [at(windowFoot - 37), hex],
    [0.82, down(0.14)],
    [1, down(0.46)],
  ];
}
