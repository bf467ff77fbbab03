/*
 * Draws the car from above as stacked plates: the body, one sheet of glass over the whole cabin,
 * and a painted roof on top that leaves a ring of glass showing. Posts laid across the ring divide
 * it into windows. Widths come from the hull's locate, lengths from the car's outline. Car x grows
 * towards the nose and is negated for the picture, which is why signs flip throughout.
 */
import { fill, line } from '../drawing/marks.ts';
import { join, parsePath, pathData, polygon, smooth, type Point } from '../drawing/path.ts';
import type { CarView } from './CarView.ts';
import { createHull } from './createHull.ts';

const WIDTH = 520;
const HEIGHT = 220;
/**
 * Closer together near the edges, where the cubic rounding in round bends fastest.
 */
const SHARES = [1, 0.95, 0.85, 0.7, 0.5, 0.25, 0, -0.25, -0.5, -0.7, -0.85, -0.95, -1];

/** From above, the nose to the left. */
export const drawAboveView: CarView = (car, paint, _wheel, definitions) => {
  const { nose, tail, axleDistance, windowFoot, pillars, pieces } = car;
  const { hex, up, down } = paint;
  const { locate } = createHull(car);
  const widthAt = (x: number) => locate([x, windowFoot - 21])[2];

  /** Ends, glass and roof are all rounded like this; a plate has a share of the car's width. */
  const round = (x: number, share: number, isFront: boolean): Point => {
    // The middle reaches x itself and the edge stops at the corner: a nose at 300 gives -300 at
    // share 0, about -297 at 0.5 and -274 at 1.
    const corner = isFront ? x - 26 : x + 14;
    return [corner * -1 - (x - corner) * (1 - Math.abs(share) ** 3), share * widthAt(x)];
  };
  const plate = (front: number, back: number, width: number) => {
    const end = (x: number, isFront: boolean) => SHARES.map((share) => round(x, share * width, isFront));
    // The front runs from the positive side to the negative one and the rear is reversed to run
    // back, so the four pieces join into one ring.
    const [nose, rear] = [end(front, true), end(back, false).toReversed()];
    const side = (from: Point, to: Point) => {
      const between = [0.1, 0.3, 0.5, 0.7, 0.9].map((share): Point => {
        const x = from[0] + (to[0] - from[0]) * share;
        // x is already a picture coordinate here, so it is negated again before asking for the
        // car's width.
        return [x, Math.sign(from[1]) * width * widthAt(-x)];
      });
      return smooth([from, ...between, to]);
    };
    return pathData([
      join([
        polygon(nose, false),
        side(nose.at(-1)!, rear[0]),
        polygon(rear, false),
        side(rear.at(-1)!, nose[0]),
      ]),
    ]);
  };
  const body = plate(nose, tail, 1);
  // The outline runs from tail to nose, so the windscreen starts at the roof and ends at its foot,
  // while the rear window starts at its foot.
  const [head, foot] = [pieces.windscreen.points[0][0], pieces.windscreen.points.at(-1)![0]];
  const [rearFoot, rearHead] = [pieces.rearWindow.points[0][0], pieces.rearWindow.points.at(-1)![0]];

  // Between the axles the hull does not taper, so this half width also holds at the mirrors and
  // the middle posts.
  const half = widthAt(0);
  const lacquer = (width: number) =>
    definitions.linear(
      [0, -half * width],
      [0, half * width],
      [
        [0, down(0.3)],
        [0.12, up(0.14)],
        [0.5, up(0.3)],
        [0.88, up(0.08)],
        [1, down(0.42)],
      ],
    );
  const glass = definitions.linear(
    [-foot, 0],
    [-rearFoot, 0],
    [
      [0, '#4A5C68'],
      [1, '#1C2731'],
    ],
  );

  const post = (from: Point, to: Point) => line(pathData([polygon([from, to], false)]), 7, up(0.12));
  // Paths count from x, forwards positive, and outwards from the middle line. With the nose at
  // 300, -9 45 lands at -291 45, or -291 -45 on the other side.
  const place = (x: number, side: number, text: string) =>
    pathData(
      parsePath(text).map((curve) => ({
        ...curve,
        points: curve.points.map(([along, aside]): Point => [-x - along, side * aside]),
      })),
    );
  const details = [1, -1].map((side) =>
    [
      post(round(foot - 6, 0.86 * side, true), round(head - 9, 0.68 * side, true)),
      post([-pillars[0], 0.72 * half * side], [-pillars[0], 0.91 * half * side]),
      post(round(rearHead + 4, 0.66 * side, false), round(rearFoot, 0.83 * side, false)),
      fill(place(nose, side, 'M-9 45C-14 57 -24 74 -38 80C-36 70 -22 52 -9 45Z'), '#F1F4F6'),
      fill(place(tail, side, 'M16 71C9 62 5 50 4 39L10 38C12 50 14 60 16 71Z'), '#C21B27'),
      line(place(nose, side, 'M-20 34C-50 40 -78 44 -106 45'), 0.8, down(0.6), 0.4),
    ].join(''),
  );
  const mirrors = [1, -1].map((side) =>
    fill(
      place(
        axleDistance - 54,
        side,
        `M-5 ${half - 3}V${half + 16}H-2C4 ${half + 16} 6 ${half + 10} 6 ${half + 4}V${half - 3}Z`,
      ),
      hex,
    ),
  );

  // Centres the car: with nose 350 and tail -90 the frame spans -390 to 130, leaving 40 at each
  // end. Order in content is depth, so the mirrors come before the body, which covers their inner
  // 3 units.
  return {
    frame: { left: -(nose + tail) / 2 - WIDTH / 2, top: -HEIGHT / 2, width: WIDTH, height: HEIGHT },
    content: [
      line(body, 11, '#0A1420', 0.1),
      line(body, 6, '#0A1420', 0.1),
      ...mirrors,
      fill(body, lacquer(1)),
      fill(plate(foot, rearFoot, 0.9), glass),
      fill(plate(head, rearHead, 0.74), lacquer(0.74)),
      ...details,
    ].join(''),
  };
};
