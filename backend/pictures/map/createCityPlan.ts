import type { Point } from '../drawing/path.ts';
import { chance } from './chance.ts';

export type MapCity = { title: { ru: string }; coordinates: [longitude: number, latitude: number] };

/** Radius of the innermost ring road in metres. All distances in a city are counted in it. */
const RADIUS = 2370;
const EQUATOR = 40_075_017;

export const RINGS = [1, 2.3, 4, 6];
/** Where streets end and main roads become highways. */
export const EDGE = 7;
/** Main roads that leave the innermost ring; a turn is the way from one to the next. */
export const TURNS = 11;

/** Places on the map: the whole world is one wide and one high, with the north-west in the corner. */
export function toWorld([longitude, latitude]: [number, number]): Point {
  const angle = (latitude * Math.PI) / 180;
  return [longitude / 360 + 0.5, 0.5 - Math.log(Math.tan(Math.PI / 4 + angle / 2)) / (2 * Math.PI)];
}

const getDirection = ([x1, y1]: Point, [x2, y2]: Point) =>
  (Math.atan2(y2 - y1, x2 - x1) + 2 * Math.PI) % (2 * Math.PI);

/** The main roads' directions: the exits to the neighbours, and the others evenly between them. */
function createAngles(seed: number, exits: number[]) {
  const gaps = exits
    .toSorted((a, b) => a - b)
    .map((from, index, all) => {
      const to = all[(index + 1) % all.length];
      return { from, size: to > from ? to - from : to - from + 2 * Math.PI, roads: 1 };
    });
  for (let count = exits.length; count < TURNS; count += 1)
    gaps.reduce((widest, gap) =>
      gap.size / gap.roads > widest.size / widest.roads ? gap : widest,
    ).roads += 1;

  return gaps
    .flatMap(({ from, size, roads }, gap) =>
      Array.from({ length: roads }, (_, index) => {
        const shift = index && 0.3 * (chance(seed, gap, index) - 0.5);
        return (from + ((index + shift) / roads) * size) % (2 * Math.PI);
      }),
    )
    .toSorted((a, b) => a - b);
}

/**
 * A city's own net: how far from the centre, and how many turns round it. The seed makes it differ from others.
 * Neighbours are the centres that highways lead to.
 */
export function createCityPlan({ title, coordinates }: MapCity, seed: number, neighbours: Point[]) {
  const centre = toWorld(coordinates);
  const unit = RADIUS / EQUATOR / Math.cos((coordinates[1] * Math.PI) / 180);
  const directions = neighbours.map((neighbour) => getDirection(centre, neighbour));
  const angles = createAngles(seed, directions.length ? directions : [0]);

  const angleAt = (turn: number) => {
    const index = Math.floor(turn);
    const at = (step: number) =>
      angles[((step % TURNS) + TURNS) % TURNS] + 2 * Math.PI * Math.floor(step / TURNS);
    return at(index) + (at(index + 1) - at(index)) * (turn - index);
  };

  return {
    title: title.ru,
    seed,
    centre,
    unit,
    angleAt,
    /** The turns where highways leave, in the order of the neighbours. */
    exits: directions.map((direction) => angles.indexOf(direction)),
    /** Rings wobble a little, and main roads sway. */
    locate(distance: number, turn: number): Point {
      const angle =
        angleAt(turn) +
        0.05 * Math.sin(1.4 * distance + seed) * Math.min(Math.max((EDGE - distance) / 3, 0), 1);
      const wobble =
        0.03 * Math.sin(2 * angle + seed + 0.8 * distance) +
        0.025 * Math.sin(3 * angle + 2 * seed - 1.1 * distance);
      const reach = unit * distance * (1 + wobble);
      return [centre[0] + reach * Math.cos(angle), centre[1] + reach * Math.sin(angle)];
    },
  };
}

export type CityPlan = ReturnType<typeof createCityPlan>;
