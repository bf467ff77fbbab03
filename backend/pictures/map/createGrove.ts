import { pieces, smooth, type Point } from '../drawing/path.ts';
import { chance } from './chance.ts';

const CORNERS = 7;

/** Park or wood: a closed curve that keeps within the radius. */
export type Grove = { middle: Point; radius: number; edge: Point[][] };

export function createGrove(middle: Point, radius: number, ...seeds: number[]): Grove {
  const corners = Array.from({ length: CORNERS }, (_, index): Point => {
    const angle = ((index + 0.5 * chance(index, 1, ...seeds)) / CORNERS) * 2 * Math.PI;
    const reach = radius * (0.6 + 0.35 * chance(index, 2, ...seeds));
    return [middle[0] + reach * Math.cos(angle), middle[1] + reach * Math.sin(angle)];
  });
  // One corner more on each side, so that the curve is as smooth at its ends as elsewhere.
  const curve = smooth([corners.at(-1)!, ...corners, corners[0], corners[1]]);
  return { middle, radius, edge: pieces(curve).slice(1, -1) };
}
