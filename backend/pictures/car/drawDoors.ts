/*
 * Builds the SVG for the door seams and the handles as one string. Each seam is written in
 * relative heights and stretched between the foot of the doors and the windows, so the same curves
 * fit cars of different height. The pen then turns these car coordinates, in which heights grow
 * upwards, into path data.
 */
import { line } from '../drawing/marks.ts';
import { mapPath, parsePath, polygon } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';
import type { SidePen } from './createSidePen.ts';

/** The lines round the doors, each with a bright edge, and the handles. */
export function drawDoors(car: Car, { up, down }: Paint, pen: SidePen) {
  const { axleDistance, radius, sill, windowFoot, pillars, cladding } = car;
  const foot = sill + (cladding ? 10 : 7);
  /** Heights go from 0 at the foot to 1 under the windows. */
  const seam = (x: number, text: string) =>
    mapPath(parsePath(text), (point) => [x + point[0], foot + point[1] * (windowFoot - 2 - foot)]);
  // Only heights are scaled; sideways offsets stay in car units. A height of 1 lands 2 below
  // windowFoot, and the 1.04 of the last curve runs a little past that.
  const seams = [
    ...seam(axleDistance - 57, 'M0 1C6 .82 9 .54 7 .32C6 .17 1 .05 -6 0'),
    ...seam(pillars[0] + 3.5, 'M6 0C-1 .32 -1 .72 0 1'),
    ...seam(radius, 'M21 0C14 .01 12 .12 11 .22C10 .4 7 .52 0 .65C-6 .77 -8 .9 -7 1.04'),
    polygon(
      [
        [axleDistance - 63, foot],
        [radius + 21, foot],
      ],
      false,
    ),
  ];
  const handles = [pillars[0] + 20, radius + 14].flatMap((x) => [
    line(pen.at(x, windowFoot - 15.2, 'M-9 0H9'), 1.6, down(0.5), 0.5),
    line(pen.at(x, windowFoot - 14, 'M-9 0H9'), 2.4, up(0.42)),
  ]);
  // The bright copy lies 0.7 further forward and comes first, so the dark seam drawn over it
  // leaves a narrow rim of light.
  return [
    line(pen.data(...mapPath(seams, ([x, y]) => [x + 0.7, y])), 0.6, up(0.6), 0.45),
    line(pen.data(...seams), 0.8, down(0.75), 0.85),
    `<g stroke-linecap="round">${handles.join('')}</g>`,
  ].join('');
}
