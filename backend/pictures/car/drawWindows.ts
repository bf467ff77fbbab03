/*
 * Draws the side windows from the inside out: glass, then seats, reflection and pillars clipped to
 * the panes, and the frame last, so that its line covers the cut edges.
 */
import { fill, line } from '../drawing/marks.ts';
import { polygon, type Point } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { SidePen } from './createSidePen.ts';

const SEAT = 'M-14 -4C-13 8 -15 15 -11 17C-6 18 -2 15 0 -4ZM-14 19C-15 25 -13 28 -9 28C-5 28 -4 24 -5 19Z';
const REFLECTION = 'M-20 0L50 70H18L-52 0ZM-60 0L10 70H2L-68 0Z';
const FRAME = '#0B0E11';

/** The side windows with seats, a reflection and the pillars between them. */
export function drawWindows(car: Car, pen: SidePen) {
  const { roof, windowFoot, radius, pillars, windows, pieces } = car;
  const glass = pen.blendDown(roof - 8, windowFoot, [
    [0, '#10171E'],
    [0.5, '#1D2933'],
    [1, '#485A66'],
  ]);
  const seats = [pillars[0] + 30, radius + 22].map((x) =>
    fill(pen.at(x, windowFoot - 4, SEAT), '#0B1116', 0.5),
  );
  const posts = pillars.map((x, index) => {
    // Pillars lean back towards the roof, the first by 4 and the second by 12: a first one at 80
    // runs from 82.7 up to 78.7. The table has two entries, so a third pillar would need its own.
    const ends: Point[] = [
      [x + 2.7, windowFoot - 3],
      [x + 2.7 - [4, 12][index], roof],
    ];
    return line(pen.data(polygon(ends, false)), 7, FRAME);
  });
  const reflection = fill(
    pen.at(pieces.windscreen.points[0][0], windowFoot - 12, REFLECTION),
    '#FFFFFF',
    0.08,
  );
  return [
    fill(pen.data(...windows), glass),
    pen.clip(windows, [...seats, reflection, ...posts].join('')),
    line(pen.data(...windows), 1.5, FRAME),
  ].join('');
}
