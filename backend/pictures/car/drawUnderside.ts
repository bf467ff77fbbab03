import { fill } from '../drawing/marks.ts';
import { circle, pathData, polygon, type Curve } from '../drawing/path.ts';
import type { Car } from './createCar.ts';

/** The dark behind the wheels and under the doors. */
export const drawUnderside = ({ radius, axleDistance, sill }: Car, place: (curves: Curve[]) => Curve[]) =>
  fill(
    pathData(
      place([
        polygon([
          [0, sill - 4],
          [axleDistance, sill - 4],
          [axleDistance, 60],
          [0, 60],
        ]),
        ...[0, axleDistance].map((x) => circle([x, radius], radius + 3.2)),
      ]),
    ),
    '#0A0D10',
  );
