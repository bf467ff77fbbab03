/*
 * Draws a mirror from three shapes: a dark foot, the housing over it and a shaded band along the
 * housing's lower edge. They are laid out in car coordinates with heights upwards, and `place`
 * alone decides where they land, so both views can share them.
 */
import { fill } from '../drawing/marks.ts';
import { mapPath, parsePath, pathData, type Curve } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';

/** A mirror, with its place in front of a door. */
export function drawMirror(
  { axleDistance, windowFoot }: Car,
  { up, down }: Paint,
  place: (curves: Curve[]) => Curve[],
) {
  const at = (text: string) =>
    pathData(place(mapPath(parsePath(text), ([x, y]) => [axleDistance - 54 + x, windowFoot - 2 + y])));
  return [
    fill(at('M-3 0L4 0L1 5L-5 5Z'), '#0E1215'),
    fill(at('M-14 4.5C-14 11.5 -9 13 -3 12.5C4 11.5 7 8 8 5C2 3 -9 3 -14 4.5Z'), up(0.3)),
    fill(at('M-14 4.5C-9 3 2 3 8 5L7 6.5C0 5 -8 5 -14 6.5Z'), down(0.55)),
  ].join('');
}
