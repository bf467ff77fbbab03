import { pieces, pointAt, smooth, type Point } from '../drawing/path.ts';
import { chance } from './chance.ts';
import {
  createCityPlan,
  EDGE,
  RINGS,
  toWorld,
  TURNS,
  type CityPlan,
  type MapCity,
} from './createCityPlan.ts';
import { createGrove } from './createGrove.ts';

/** A smooth line over the map, in pieces that can be left out where they are out of sight. */
export type Way = { points: Point[]; left: number; top: number; right: number; bottom: number }[];

const toWay = (points: Point[]): Way =>
  pieces(smooth(points)).map((piece) => {
    const [xs, ys] = [piece.map(([x]) => x), piece.map(([, y]) => y)];
    return {
      points: piece,
      left: Math.min(...xs),
      top: Math.min(...ys),
      right: Math.max(...xs),
      bottom: Math.max(...ys),
    };
  });

const directionTo = ([x1, y1]: Point, [x2, y2]: Point) => Math.atan2(y2 - y1, x2 - x1);
const distance = ([x1, y1]: Point, [x2, y2]: Point) => Math.hypot(x2 - x1, y2 - y1);

/** Every city with its two nearest neighbours, each pair once. */
function findNeighbours(centres: Point[]) {
  const pairs = centres.flatMap((centre, index) =>
    centres
      .map((other, at) => ({ at, gap: distance(centre, other) }))
      .filter(({ at }) => at !== index)
      .toSorted((a, b) => a.gap - b.gap)
      .slice(0, 2)
      .map(({ at }) => [Math.min(index, at), Math.max(index, at)]),
  );
  return pairs.filter(([a, b], index) => pairs.findIndex(([c, d]) => a === c && b === d) === index);
}

const leave = ({ locate }: CityPlan, turn: number, end: number) =>
  Array.from({ length: 2 * (end - 1) + 1 }, (_, index) => locate(1 + index / 2, turn));

/** From centre to centre, by the main roads that leave towards one another. */
function createHighway(from: CityPlan, exit: number, to: CityPlan, entry: number): Way {
  /** Longer and longer steps, or the curve would swing out where they change. */
  const out = (plan: CityPlan, turn: number) => [
    ...leave(plan, turn, EDGE),
    ...[1.5, 4].map((further) => plan.locate(EDGE + further, turn)),
  ];
  const [start, end] = [out(from, exit), out(to, entry).toReversed()];
  const [a, b] = [start.at(-1)!, end[0]];
  const count = Math.round(distance(a, b) / from.unit / 8);
  const bends = Array.from({ length: count }, (_, index): Point => {
    const share = (index + 1) / (count + 1);
    const aside = (4 * from.unit * (chance(from.seed, to.seed, index) - 0.5)) / distance(a, b);
    return [
      a[0] + (b[0] - a[0]) * share - (b[1] - a[1]) * aside,
      a[1] + (b[1] - a[1]) * share + (b[0] - a[0]) * aside,
    ];
  });
  return toWay([...start, ...bends, ...end]);
}

/** The way of the river through a city, which it crosses twice. */
const RIVER: Point[] = [
  [-3.4, -1.5],
  [-2.8, -1.3],
  [-2.2, -0.2],
  [-1.85, 0.85],
  [-1.1, 1.25],
  [-0.3, 1.05],
  [0.3, 0.65],
  [1, 0.42],
  [1.7, 0.75],
  [2.1, 1.7],
  [1.85, 2.6],
  [1.3, 3.1],
  [1.25, 4.1],
];

const PARKS: [x: number, y: number, radius: number][] = [
  [2.6, -1.05, 0.45],
  [-2.65, 1.8, 0.75],
  [-0.3, 1.35, 0.3],
  [1.25, 3.3, 0.8],
  [-1.3, -3.2, 0.4],
  [-3.5, -3.4, 0.9],
  [4.2, 2.2, 0.8],
  [0.7, -4.9, 1],
  [-4.9, 0.3, 0.7],
  [-2.3, 4.6, 0.9],
  [3.2, -4.2, 0.5],
  [4.9, -2.4, 0.7],
];

/** Puts what is drawn round one centre round another. A turn of its own makes every city look different. */
const settle =
  ({ centre, unit, seed }: CityPlan) =>
  ([x, y]: Point): Point => {
    const [cos, sin] = [Math.cos(2.4 * seed), Math.sin(2.4 * seed)];
    return [centre[0] + unit * (x * cos - y * sin), centre[1] + unit * (x * sin + y * cos)];
  };

function createRiver(plan: CityPlan): Way {
  /** On from one end, away from the city. */
  const wander = (before: Point, end: Point, bank: number) => {
    let [x, y] = end;
    const course = directionTo(before, end);
    return Array.from({ length: 60 }, (_, index): Point => {
      const heading = course + 1.6 * (chance(plan.seed, bank, index) - 0.5);
      const step = Math.min(1 + index / 3, 3);
      [x, y] = [x + step * Math.cos(heading), y + step * Math.sin(heading)];
      return [x, y];
    });
  };
  const river = [
    ...wander(RIVER[1], RIVER[0], 1).toReversed(),
    ...RIVER,
    ...wander(RIVER.at(-2)!, RIVER.at(-1)!, 2),
  ];
  return toWay(river.map(settle(plan)));
}

/** How far a point is from a river's middle. */
function createSounding(river: Way) {
  const spots = river.flatMap(({ points }) =>
    Array.from({ length: 24 }, (_, index) => pointAt(points, index / 24)),
  );
  return (point: Point) =>
    spots.reduce((nearest, spot) => Math.min(nearest, distance(spot, point)), Infinity);
}

/** Everything on the map but its small parts, which are made up for each tile. */
export function createNetwork(cities: MapCity[]) {
  const centres = cities.map(({ coordinates }) => toWorld(coordinates));
  const pairs = findNeighbours(centres);
  const neighbours = centres.map((_, index) =>
    pairs.filter((pair) => pair.includes(index)).map(([a, b]) => (a === index ? b : a)),
  );
  const plans = cities.map((city, index) =>
    createCityPlan(
      city,
      index,
      neighbours[index].map((neighbour) => centres[neighbour]),
    ),
  );
  const getExit = (from: number, to: number) => plans[from].exits[neighbours[from].indexOf(to)];
  const rivers = plans.map(createRiver);
  const steps = Array.from({ length: 4 * TURNS + 1 }, (_, index) => index / 4);
  return {
    plans,
    rivers,
    /** For each city, how far a point is from its river. */
    soundings: rivers.map(createSounding),
    parks: plans.flatMap((plan) =>
      PARKS.map(([x, y, radius], index) =>
        createGrove(settle(plan)([x, y]), radius * plan.unit, plan.seed, index),
      ),
    ),
    rings: plans.flatMap((plan) => RINGS.map((ring) => toWay(steps.map((turn) => plan.locate(ring, turn))))),
    mainRoads: [
      ...pairs.map(([a, b]) => createHighway(plans[a], getExit(a, b), plans[b], getExit(b, a))),
      ...plans.flatMap((plan) =>
        Array.from({ length: TURNS }, (_, turn) => turn)
          .filter((turn) => !plan.exits.includes(turn))
          .map((turn) => toWay(leave(plan, turn, EDGE - 1 + Math.round(4 * chance(plan.seed, turn)) / 2))),
      ),
    ],
  };
}
