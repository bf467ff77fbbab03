import type { Point } from '../drawing/path.ts';
import { createCamera, type Spot } from './createCamera.ts';
import type { Car } from './createCar.ts';

const STEP = 1 / 32;

const within = (share: number) => Math.min(Math.max(share, 0), 1);

/** The car's skin in space: its outline bent round the corners and carried across the car. */
export function createHull({ axleDistance, sill, windowFoot, roof, nose, tail, halfWidth }: Car) {
  const look = createCamera(axleDistance / 2);

  /** Half widths by height, from the sill to the roof, in parts of the largest. */
  const widths: Point[] = [
    [sill, 0.93],
    [44, 0.985],
    [windowFoot - 21, 1],
    [windowFoot, 0.95],
    [(windowFoot + roof) / 2, 0.84],
    [roof - 5, 0.7],
    [roof, 0.64],
  ];
  function widthAt(y: number) {
    const height = Math.min(Math.max(y, sill), roof);
    const next = Math.max(
      widths.findIndex(([level]) => level >= height),
      1,
    );
    const [[low, from], [high, to]] = [widths[next - 1], widths[next]];
    return from + ((to - from) * (height - low)) / (high - low);
  }

  const getNoseShare = (x: number) => within((x - axleDistance) / (nose - axleDistance));

  /**
   * A point of the outline at a share of the half width: 1 is the near side, 0 the middle, -1 the far side. `rise`
   * arches the way across.
   */
  function locate([x, y]: Point, share = 1, rise = 0): Spot {
    const front = getNoseShare(x);
    const back = within(x / tail);
    return [
      x + Math.abs(share) ** 3 * (14 * back ** 3 - 13 * front ** 3),
      y + rise * (1 - share ** 2) * (1 - front ** 5),
      share * halfWidth * widthAt(y) * (1 - 0.1 * front ** 2.4 - 0.13 * back ** 2.4),
    ];
  }

  const see = (point: Point, share?: number, rise?: number) => look(locate(point, share, rise));

  /**
   * How far the way across can be followed from a point of the outline before the skin turns away: to its highest point
   * on top, more and more to its rightmost one towards the face.
   */
  function getLastShare(point: Point, rise: number) {
    const reach = (share: number) => {
      const [x, y] = see(point, share, rise);
      return rise ? getNoseShare(point[0]) ** 5 * x - y : x;
    };
    let share = 1;
    let furthest = reach(share);
    while (share > -1) {
      const next = reach(share - STEP);
      if (next <= furthest) break;
      furthest = next;
      share -= STEP;
    }
    return share;
  }

  return { look, locate, see, getLastShare };
}

export type Hull = ReturnType<typeof createHull>;
