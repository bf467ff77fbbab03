import { getControl, type Point } from '../drawing/path.ts';
import { TURNS, type CityPlan } from './createCityPlan.ts';
import type { Grove } from './createGrove.ts';
import type { Way } from './createNetwork.ts';

const SIZE = 512;
/** Names are cut at the tile's edges and go on in the next tile: none reaches further than this. */
const NAME_REACH = 90;

/** A square of the map, and what of the map can be seen in it. */
export function createTile(level: number, column: number, row: number) {
  const scale = SIZE * 2 ** level;
  const [left, top] = [column * SIZE, row * SIZE];
  const toTile = ([x, y]: Point): Point => [x * scale - left, y * scale - top];
  const round = (value: number) => Math.round(value * 10) / 10;
  const write = ([x, y]: Point) => `${round(x)} ${round(y)}`;
  const isNear = ([x, y]: Point, margin: number) =>
    x > -margin && y > -margin && x < SIZE + margin && y < SIZE + margin;

  const name = (text: string, point: Point, angle = 0) => {
    if (!isNear(point, NAME_REACH)) return '';
    const turn = angle ? ` transform="rotate(${round(angle)} ${write(point)})"` : '';
    return `<text x="${round(point[0])}" y="${round(point[1] + 3.5)}"${turn}>${text}</text>`;
  };

  return {
    /** At zoom 0 the world is 256 wide. */
    zoom: level + 1,
    scale,
    toTile,
    write,
    toWorld: ([x, y]: Point): Point => [(x + left) / scale, (y + top) / scale],
    isNear,
    name,

    /** A name on a street that bends from one point to another, again and again on a long one. */
    nameAlong(text: string, [from, middle, to]: Point[], isDry: (point: Point) => boolean = () => true) {
      const control = getControl(from, middle, to);
      const count = Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 400) || 1;
      return Array.from({ length: count }, (_, index) => {
        const share = (index + 0.5) / count;
        const [a, b, c] = [(1 - share) ** 2, 2 * share * (1 - share), share ** 2];
        const point: Point = [
          a * from[0] + b * control[0] + c * to[0],
          a * from[1] + b * control[1] + c * to[1],
        ];
        const [x, y] = [
          (1 - share) * (control[0] - from[0]) + share * (to[0] - control[0]),
          (1 - share) * (control[1] - from[1]) + share * (to[1] - control[1]),
        ];
        return isNear(point, NAME_REACH) && isDry(point)
          ? name(text, point, (Math.atan(y / x) * 180) / Math.PI)
          : '';
      }).join('');
    },

    /** The pieces of a way that touch the tile, given how wide it is drawn. */
    trace(way: Way, width: number) {
      const margin = width / 2;
      let isOpen = false;
      let path = '';
      for (const piece of way) {
        const isSeen =
          piece.right * scale > left - margin &&
          piece.left * scale < left + SIZE + margin &&
          piece.bottom * scale > top - margin &&
          piece.top * scale < top + SIZE + margin;
        if (isSeen) {
          const [start, ...points] = piece.points.map((point) => write(toTile(point)));
          path += `${isOpen ? '' : `M${start}`}C${points.join(' ')}`;
        }
        isOpen = isSeen;
      }
      return path;
    },

    /** All groves that touch the tile. */
    fence: (groves: Grove[]) =>
      groves
        .filter(({ middle, radius }) => isNear(toTile(middle), radius * scale))
        .map(
          ({ edge }) =>
            `M${write(toTile(edge[0][0]))}${edge
              .map(
                (piece) =>
                  `C${piece
                    .slice(1)
                    .map((point) => write(toTile(point)))
                    .join(' ')}`,
              )
              .join('')}Z`,
        )
        .join(''),

    /** Columns and rows of a world-wide grid: those in the tile and one more on every side. */
    getFields(count: number) {
      const size = (count / scale) * SIZE;
      const range = (start: number) => {
        const [first, last] = [Math.floor(start * size) - 1, Math.floor((start + 1) * size) + 1];
        return Array.from({ length: last - first + 1 }, (_, index) => first + index);
      };
      return range(column).flatMap((x) => range(row).map((y) => [x, y]));
    },

    /** The part of a city's net that can lie in the tile: distances from the centre, and turns round it. */
    lookFrom({ centre, unit, angleAt }: CityPlan) {
      const [x, y] = toTile(centre);
      const [away, reach] = [Math.hypot(x - SIZE / 2, y - SIZE / 2), 0.75 * SIZE];
      const near = (0.94 * Math.max(away - reach, 0)) / unit / scale;
      const far = (1.07 * (away + reach)) / unit / scale;
      if (away < 1.3 * reach) return { near, far, from: 0, to: TURNS };

      const direction = Math.atan2(SIZE / 2 - y, SIZE / 2 - x);
      const spread = Math.asin(reach / away) + 0.06;
      const turnAt = (angle: number) => {
        let [low, high] = [-TURNS, 2 * TURNS];
        while (high - low > 0.001) {
          const turn = (low + high) / 2;
          if (angleAt(turn) < angle) low = turn;
          else high = turn;
        }
        return low;
      };
      return { near, far, from: turnAt(direction - spread), to: turnAt(direction + spread) };
    },
  };
}

export type Tile = ReturnType<typeof createTile>;
