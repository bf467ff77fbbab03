import { pieces, smooth, type Point } from '../drawing/path.ts';
import { chance } from './chance.ts';
import { createCityPlan, EDGE, RINGS, toWorld, TURNS, type CityPlan, type MapCity } from './createCityPlan.ts';

/** A smooth line over the map, in pieces that can be left out where they are out of sight. */
export type Way = { points: Point[]; left: number; top: number; right: number; bottom: number }[];

const between = (count: number) => Array.from({ length: count }, (_, index) => (index + 1) / (count + 1));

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

/** Out of the city along a main road: the one that leaves towards a direction, or by its number. */
const leave = (plan: CityPlan, turn: number, end: number) =>
  Array.from({ length: Math.round((end - 1) * 2) + 1 }, (_, index) => plan.locate(1 + index / 2, turn));

function createHighway(from: CityPlan, to: CityPlan): Way {
  const out = (plan: CityPlan, other: CityPlan) => {
    const direction = (directionTo(plan.centre, other.centre) + 2 * Math.PI) % (2 * Math.PI);
    return leave(
      plan,
      plan.angles.findIndex((angle) => Math.abs(angle - direction) < 1e-9),
      EDGE,
    );
  };
  const [start, end] = [out(from, to), out(to, from).toReversed()];
  const [a, b] = [start.at(-1)!, end[0]];
  const count = Math.round(distance(a, b) / from.unit / 8);
  const bends = between(count).map((share, index): Point => {
    const aside = (chance(from.seed, to.seed, index) - 0.5) * 4 * from.unit;
    const across = directionTo(a, b) + Math.PI / 2;
    return [
      a[0] + (b[0] - a[0]) * share + aside * Math.cos(across),
      a[1] + (b[1] - a[1]) * share + aside * Math.sin(across),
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

function createRiver({ centre, unit, seed }: CityPlan): Way {
  /** On from one end, away from the city. */
  const wander = (before: Point, end: Point, bank: number) => {
    let [x, y] = end;
    const course = directionTo(before, end);
    return Array.from({ length: 60 }, (_, index): Point => {
      const heading = course + 1.6 * (chance(seed, bank, index) - 0.5);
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
  // The first city has the river as it stands above; a turn of its own makes every other one look different.
  const [cos, sin] = [Math.cos(2.4 * seed), Math.sin(2.4 * seed)];
  return toWay(
    river.map(([x, y]) => [centre[0] + unit * (x * cos - y * sin), centre[1] + unit * (x * sin + y * cos)]),
  );
}

/** Everything on the map that is larger than a tile. */
export function createNetwork(cities: MapCity[]) {
  const centres = cities.map(({ coordinates }) => toWorld(coordinates));
  const neighbours = findNeighbours(centres);
  const plans = cities.map((city, index) =>
    createCityPlan(
      city,
      index,
      neighbours
        .filter((pair) => pair.includes(index))
        .map(([a, b]) => directionTo(centres[index], centres[a === index ? b : a])),
    ),
  );
  const steps = Array.from({ length: 4 * TURNS + 1 }, (_, index) => index / 4);
  return {
    plans,
    rivers: plans.map(createRiver),
    rings: plans.flatMap((plan) =>
      RINGS.map((ring) => toWay(steps.map((turn) => plan.locate(ring, turn)))),
    ),
    mainRoads: [
      ...neighbours.map(([a, b]) => createHighway(plans[a], plans[b])),
      ...plans.flatMap((plan) =>
        plan.angles.map((_, turn) => toWay(leave(plan, turn, EDGE - 1 + Math.round(4 * chance(plan.seed, turn)) / 2))),
      ),
    ],
  };
}

export type Network = ReturnType<typeof createNetwork>;
