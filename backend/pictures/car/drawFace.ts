/*
 * Draws the front of the car for the round view: the painted skin first, then lamps, grille, plate
 * and bumper clipped to it. Details are written in flat face coordinates, and `spot` bends them
 * onto the hull by following the front profile downwards. The skin's upper border is the bonnet
 * edge handed in by the caller, so both surfaces meet along the same points.
 */
import type { Definitions } from '../drawing/createDefinitions.ts';
import { getMatrix } from '../drawing/getMatrix.ts';
import { fill, line } from '../drawing/marks.ts';
import { cutLong, mapPath, parsePath, pathData, polygon, sample, type Point } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { Hull } from './createHull.ts';
import type { Paint } from './createPaint.ts';
import { getBodyStops } from './getBodyStops.ts';

/** The front below the bonnet, whose edge closes it. The side covers its near edge. */
export function drawFace(car: Car, paint: Paint, definitions: Definitions, hull: Hull, edge: Point[]) {
  const { roof, sill, headlamp, bumperFoot, cladding = '#14181B', bonnetEdge } = car;
  const { see, getLastShare } = hull;

  // Runs from the bonnet edge down the front. `spot` relies on this order, as it looks for the
  // first point at or below a height.
  const profile = [
    bonnetEdge,
    ...sample(car.pieces.front).filter(([x, y]) => x > bonnetEdge[0] || y < headlamp),
  ];
  // The furthest share still seen at each profile point. It bounds both the skin and every detail
  // placed by `spot`.
  const lastShares = profile.map((point) => getLastShare(point, 0));
  const end = profile.at(-1)!;
  // Goes round once: down the near side, pulled back by 4 to lie beneath the side, across the
  // foot, up the far edge and back along the bonnet edge. Hence the two reversals.
  const skin = [
    polygon([
      ...profile.map(([x, y]) => see([x - 4, y])),
      ...[0.6, 0.2, -0.2, -0.6].map((share) => see(end, share)),
      ...profile.map((point, index) => see(point, lastShares[index])).toReversed(),
      ...edge.toReversed(),
    ]),
  ];

  /** A point of the face: per cent of the half width towards the near side, and height. */
  function spot([x, y]: Point) {
    // Picks the profile segment around the height. Between points at heights 60 and 50, a y of 55
    // gives a share of 0.5. Below the last point the share stops at 1, so the detail keeps that
    // point's x while its own height goes on falling.
    const below = profile.findIndex((point) => point[1] <= y);
    const next = below < 0 ? profile.length - 1 : Math.max(below, 1);
    const [from, to] = [profile[next - 1], profile[next]];
    const share = Math.min((y - from[1]) / (to[1] - from[1]), 1);
    const last = lastShares[next - 1] + (lastShares[next] - lastShares[next - 1]) * share;
    // Shapes may be written out to -100: where the last visible share is -0.7, they end at -0.7
    // instead of folding behind the car.
    return see([from[0] + (to[0] - from[0]) * share, y], Math.max(x / 100, last));
  }
  const at = (height: number, text: string) =>
    pathData(mapPath(cutLong(parsePath(text), 20), ([x, y]) => spot([x, height + y])));

  const [top, foot] = [headlamp - 18, bumperFoot + 14];
  /** The narrow opening under the lamp. */
  const slit = `M93 ${top + 2.4}C90 ${top + 0.4} 86 ${top} 83 ${top}L80 ${foot + 2.4}C84 ${foot + 0.4} 88 ${foot - 0.6} 93 ${foot}C91 ${foot + 12} 91 ${top - 10} 93 ${top + 2.4}Z`;
  // Gradients are given in face coordinates too; this matrix, taken from `spot` at one point of
  // the face, carries them into the picture.
  const matrix = getMatrix(spot, [40, headlamp - 20]);
  const path = pathData(skin);
  const lens = (x: number, y: number, size: number) => {
    const [cx, cy] = spot([x, headlamp + y]);
    return `<ellipse cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" rx="${1.3 * size}" ry="${size}" fill="#DDEAF1" fill-opacity=".7"/>`;
  };
  // The same path is filled twice: with the body paint from roof to sill, then with a shade that
  // grows from 0 at the near side to 0.7 at the far one.
  return [
    fill(path, definitions.linear([0, roof], [0, sill], getBodyStops(car, paint), matrix)),
    fill(
      path,
      definitions.linear(
        [100, 0],
        [-100, 0],
        [paint.night(0, 0), paint.night(0.3, 0.1), paint.night(0.6, 0.3), paint.night(1, 0.7)],
        matrix,
      ),
    ),
    `<g clip-path="${definitions.clip(skin)}">`,
    fill(at(headlamp, 'M-100 1C-30 -1 30 -1 62 .5V8C30 9 -30 9 -100 9Z'), '#11171C'),
    fill(at(headlamp, 'M100 0C88 -.5 72 -.5 56 .5L60 8C70 10.5 84 12 100 13Z'), '#151D23'),
    line(at(headlamp, 'M100 2.5C88 1.5 74 1.5 62 2'), 1.5, '#F4FBFF'),
    lens(86, 7, 2.6),
    lens(73, 6.5, 2.1),
    line(at(headlamp, 'M-7 6.5L0 2L7 6.5'), 1.2, '#DCE3E8'),
    fill(at(headlamp, 'M-66 -17C-30 -19 30 -19 66 -17L56 -37C30 -40 -30 -40 -56 -37Z'), '#0E1215'),
    line(at(headlamp, 'M-64 -22H64M-62 -26H62M-60 -30H60M-58 -34H58'), 0.7, '#39424A'),
    fill(at(headlamp, 'M-29 -21.5H29V-32.5H-29Z'), '#F7F8F8'),
    fill(at(0, slit), '#11171C'),
    fill(at(bumperFoot, 'M-100 -30H103V11C60 8 -40 8 -100 11Z'), cladding),
    '</g>',
  ].join('');
}
