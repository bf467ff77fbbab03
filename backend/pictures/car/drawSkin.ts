/*
 * Builds the surfaces that span the car's width in the round view. Points of the side outline are
 * repeated at several shares of the width and joined into closed polygons, with the hull
 * projecting them and telling where the far side passes out of sight. The windscreen's top and
 * foot are computed first, because roof and bonnet end on those same points.
 */
import type { Definitions } from '../drawing/createDefinitions.ts';
import { fill, line } from '../drawing/marks.ts';
import { mix, pathData, polygon, sample, smooth, type Point } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { Hull } from './createHull.ts';
import type { Paint } from './createPaint.ts';

/**
 * From the near side to the far one, with the middle at index 5. The polygons below depend on this
 * order to close without crossing.
 */
const SHARES = [1, 0.8, 0.6, 0.4, 0.2, 0, -0.2, -0.4, -0.6, -0.8, -1];

/** What lies across the car: roof, bonnet and windscreen. The side covers their near edges. */
export function drawSkin(car: Car, paint: Paint, definitions: Definitions, hull: Hull) {
  const { nose, tail, pieces, bonnetEdge } = car;
  const { up, down, isLight } = paint;
  const { look, locate, see, getLastShare } = hull;

  const surface = (points: Point[], color: string) => {
    const path = pathData([polygon(points)]);
    return fill(path, color) + line(path, 0.7, down(0.55), 0.3);
  };
  // The same rise goes into both calls, so that the limit fits the raised point.
  const getFarEdge = (stretch: Point[], rise: number) =>
    stretch.map((point) => see(point, getLastShare(point, rise), rise));
  /** Near edges lie a little lower, so that no gap shows between them and the side. */
  const under = ([x, y]: Point) => see([x, y - 2]);

  // The windscreen bulges: its sides lie further back than the outline, which is its middle.
  const bulge = (point: Point, share: number) => {
    // The square leaves the middle where it is and moves both sides alike: a share of 0.6 or -0.6
    // goes back by 3.42 and down by 0.54.
    const [x, y, z] = locate(point, share);
    return look([x - 9.5 * share ** 2, y - 1.5 * share ** 2, z]);
  };
  const screen = sample(pieces.windscreen);
  const [head, foot] = [screen[0], screen.at(-1)!].map((point) => SHARES.map((share) => bulge(point, share)));

  const outline = sample(car.outline);
  const roofEnd = outline.findIndex(([x]) => x >= screen[0][0]);
  // Looks backwards from the windscreen for the last point that is near the tail or from which the
  // outline turns back. What follows runs steadily forwards and is the roof; if there is no such
  // point, -1 makes the slice begin at the first one.
  const roofStart = outline.findLastIndex(
    ([x], index) => index < roofEnd && (x < tail + 16 || outline[index + 1][0] < x),
  );
  const roofLine = outline.slice(roofStart + 1, roofEnd + 1);
  const roofFar = getFarEdge(roofLine, 3);
  // Near edge forwards, windscreen top across, far edge back. The far edge drops its last point,
  // since `head` already ends the roof there.
  const roof = surface(
    [see(roofLine[0]), ...roofLine.slice(2).map(under), ...head, ...roofFar.slice(0, -1).toReversed()],
    definitions.linear(roofFar[0], head.at(-1)!, [
      [0, up(0.4)],
      [1, up(0.66)],
    ]),
  );

  // Takes the part of the front above and behind the bonnet edge and ends on that edge, the point
  // where the profile in drawFace begins.
  const bonnetLine = [
    ...sample(pieces.front).filter(([x, y]) => x < bonnetEdge[0] && y > bonnetEdge[1]),
    bonnetEdge,
  ];
  const edge = SHARES.map((share) => see(bonnetEdge, share, 5));
  const bonnetFar = getFarEdge(bonnetLine, 5);
  // Starts a quarter of the way across the windscreen's foot. The end borrows the start's y, which
  // keeps the gradient level in the picture.
  const [from, to] = [mix(foot[0], foot.at(-1)!, 0.25), bonnetFar.at(-1)!];
  const bonnet = surface(
    [...bonnetLine.map(under), ...edge, ...bonnetFar.toReversed(), ...foot.toReversed()],
    definitions.linear(
      from,
      [to[0], from[1]],
      isLight
        ? [
            [0, down(0.14)],
            [0.4, up(0.5)],
            [0.75, down(0.03)],
            [1, down(0.12)],
          ]
        : [
            [0, up(0.36)],
            [0.45, up(0.5)],
            [0.8, up(0.34)],
            [1, up(0.12)],
          ],
    ),
  );
  // A crease at one fixed share of the width, stopping 10 short of the nose.
  const along = (share: number) =>
    pathData([
      smooth(
        bonnetLine
          .slice(1)
          .filter(([x]) => x < nose - 10)
          .map((point) => see(point, share, 5)),
      ),
    ]);

  const windscreen = pathData([
    polygon([
      ...screen.map((point) => bulge(point, 1)),
      ...foot,
      ...screen.map((point) => bulge(point, -1)).toReversed(),
      ...head.toReversed(),
    ]),
  ]);
  const glass = definitions.linear(head[5], foot[6], [
    [0, '#15202A'],
    [0.5, '#2C3C49'],
    [1, '#6C808D'],
  ]);
  // The parts stay separate because the caller draws the face between roof and bonnet, and `edge`
  // is handed to that face as points.
  return {
    roof,
    bonnet: bonnet + line(along(0.46), 1.6, up(0.85), 0.35) + line(along(0.84), 0.7, down(0.7), 0.6),
    edge,
    windscreen: fill(windscreen, glass) + line(windscreen, 0.8, '#0B0E11'),
  };
}
