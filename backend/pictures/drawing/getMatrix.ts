import type { Point } from './path.ts';

/** The straight part of a map round a point, as a transform. */
export function getMatrix(map: (point: Point) => Point, [x, y]: Point) {
  const [from, right, up] = [map([x, y]), map([x + 1, y]), map([x, y + 1])];
  const [a, b, c, d] = [right[0] - from[0], right[1] - from[1], up[0] - from[0], up[1] - from[1]];
  const numbers = [a, b, c, d, from[0] - a * x - c * y, from[1] - b * x - d * y];
  return `matrix(${numbers.map((value) => +value.toFixed(3)).join(' ')})`;
}
