/*
 * Makes up woods and lanes for a tile from a grid of fields laid over the world. Whatever is
 * random comes from hashing a field's column and row, so adjoining tiles work out the same shapes
 * with no shared state. The outer call binds the city plans, and the function it returns gives
 * woods as groves in world places but lanes as one path in the tile's own units.
 */
import type { Point } from '../drawing/path.ts';
import { chance } from './chance.ts';
import { EDGE, type CityPlan } from './createCityPlan.ts';
import { createGrove } from './createGrove.ts';
import type { Tile } from './createTile.ts';

/** The world is this many fields wide. Each may have a wood, and a village with lanes to its neighbours. */
const FIELDS = 2048;

export function createCountryside(plans: CityPlan[]) {
  const isFree = ([x, y]: Point) =>
    plans.every(
      ({ centre, unit }) => Math.hypot(x - centre[0], y - centre[1]) > 1.15 * EDGE * unit + 0.2 / FIELDS,
    );
  // Uses up two seeds, what and what + 1: woods take 2 and 3, villages 5 and 6. A new draw needs a
  // number of its own, or it would rise and fall with another.
  const spot = (column: number, row: number, what: number): Point => [
    (column + chance(column, row, what)) / FIELDS,
    (row + chance(column, row, what + 1)) / FIELDS,
  ];

  /** The woods and lanes in and near a tile. */
  return (tile: Tile) => {
    const fields = tile.zoom < 8 ? [] : tile.getFields(FIELDS);
    const woods = fields
      .filter(([column, row]) => chance(column, row, 1) < 0.6)
      .map(([column, row]) => ({ column, row, middle: spot(column, row, 2) }))
      .filter(({ middle }) => isFree(middle))
      .map(({ column, row, middle }) =>
        createGrove(middle, (0.15 + 0.4 * chance(column, row, 4)) / FIELDS, column, row),
      );

    // A field looks only right and down, so no lane is drawn twice. Lanes from the left or above
    // come with the extra fields that getFields adds round the tile.
    const lanes = fields.flatMap(([column, row]) => {
      const village = spot(column, row, 5);
      return [
        [column + 1, row],
        [column, row + 1],
      ]
        .filter((_, index) => chance(column, row, 7 + index) < 0.5)
        .map(([nextColumn, nextRow]) => [village, spot(nextColumn, nextRow, 5)])
        .filter((ends) => ends.every(isFree))
        .map(([from, to], index) => {
          // From -0.2 to 0.2 of the lane's length. The index counts lanes left after filtering,
          // which is the same in every tile because no filter looks at the tile.
          const bend = 0.4 * (chance(column, row, 9 + index) - 0.5);
          const control: Point = [
            (from[0] + to[0]) / 2 + bend * (to[1] - from[1]),
            (from[1] + to[1]) / 2 - bend * (to[0] - from[0]),
          ];
          const [start, middle, end] = [from, control, to].map((point) => tile.write(tile.toTile(point)));
          return `M${start}Q${middle} ${end}`;
        });
    });
    return { woods, lanes: lanes.join('') };
  };
}
