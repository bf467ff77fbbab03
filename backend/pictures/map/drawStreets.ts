/*
 * Draws a city's minor streets in one tile as nets of arcs and spokes, each net with half the step
 * of the one before. The tile tells which distances and turns it can see, and hashing the seed,
 * net, row and place decides which cells get a street, so adjoining tiles agree. Lines come back
 * as one path string per net, coarse to fine, and names as one list; isDry holds back names only,
 * not lines.
 */
import { getControl, type Point } from '../drawing/path.ts';
import { chance } from './chance.ts';
import { EDGE, RINGS, TURNS, type CityPlan } from './createCityPlan.ts';
import type { Tile } from './createTile.ts';
import { streets } from './names.ts';

/** Distance between streets, halved from each net of streets to the next finer one. */
const STEP = 0.5;

/** How many nets there are at a zoom level. */
const countNets = (zoom: number) => (zoom < 10 ? 0 : zoom < 13 ? zoom - 9 : Math.floor(zoom / 2) - 3);

/** Broken arcs round the centre and broken spokes between them: the lines of each net, and the names. */
export function drawStreets(plan: CityPlan, tile: Tile, isDry: (point: Point) => boolean) {
  const sight = tile.lookFrom(plan);
  const nets: string[] = [];
  const names: string[] = [];
  if (sight.near > EDGE) return { nets, names };

  for (let net = 0; net < countNets(tile.zoom); net += 1) {
    const step = STEP / 2 ** net;
    // One step in the tile's units. It decides whether streets are named, whether they bend, and
    // how far outside the tile they are still drawn.
    const length = step * plan.unit * tile.scale;
    // Even rows repeat the coarser net: row 6 at step 0.25 is row 3 at step 0.5. Drawing them
    // again would fill gaps left there on purpose by chance.
    const isOld = (index: number) => net > 0 && index % 2 === 0;

    /** A street from one point to another by way of a third. */
    const draw = (from: Point, middle: Point, to: Point, name: number) => {
      if (tile.zoom > 13 && length > 200)
        names.push(tile.nameAlong(streets[Math.floor(streets.length * name)], [from, middle, to], isDry));
      return length < 20
        ? `L${tile.write(to)}`
        : `Q${tile.write(getControl(from, middle, to))} ${tile.write(to)}`;
    };

    let arcs = '';
    let spokes = '';
    const last = Math.min(Math.ceil(sight.far / step), EDGE / step);
    for (let row = Math.max(1, Math.floor(sight.near / step)); row <= last; row += 1) {
      const distance = row * step;
      const share = distance > 6 ? 0.4 : 0.82;
      // Cells are kept about as wide as a step, but their number is 11 times a power of two so
      // that main roads fall on cell borders. At distance 3 and step 0.5 the ratio is 3.7, which
      // rounds to 4 and gives 44 cells.
      const cells =
        TURNS * 2 ** Math.max(0, Math.round(Math.log2((2 * Math.PI * (distance + step / 2)) / TURNS / step)));
      const hasArcs = !isOld(row) && RINGS.every((ring) => Math.abs(ring - distance) > 0.4 * step);
      const locate = (cell: number, further = 0) =>
        tile.toTile(plan.locate(distance + further, (cell / cells) * TURNS));

      const first = Math.floor((sight.from / TURNS) * cells);
      const end = Math.ceil((sight.to / TURNS) * cells);
      let next = locate(first);
      let isOpen = false;
      for (let cell = first; cell < end; cell += 1) {
        // The visible turns may start below zero or pass a full round. Wrapping gives a cell the
        // same hash either way: with 44 cells, -1 becomes 43.
        const place = ((cell % cells) + cells) % cells;
        const here = next;
        next = locate(cell + 1);
        // Only the cell's first corner is tested, so the margin must take in streets that start
        // outside and reach into the tile.
        const isNear = tile.isNear(here, 1.5 * length);

        const hasArc = hasArcs && isNear && chance(plan.seed, net, row, place, 1) < share;
        if (hasArc) {
          // Hashed by whole turn, so that all arcs of a row between two main roads share a name.
          const name = chance(plan.seed, net, row, Math.floor((place / cells) * TURNS));
          arcs += `${isOpen ? '' : `M${tile.write(here)}`}${draw(here, locate(cell + 0.5), next, name)}`;
        }
        // The next arc goes on from this one without a new M. Spokes are gathered in a string of
        // their own because their M would move the pen in between.
        isOpen = hasArc;

        // Main roads start at the innermost ring, so nearer the centre a spoke may lie on a whole
        // turn.
        const isMainRoad = distance >= 1 && place % (cells / TURNS) === 0;
        if (isNear && !isMainRoad && !isOld(place) && chance(plan.seed, net, row, place, 2) < share) {
          const name = chance(plan.seed, net, place);
          spokes += `M${tile.write(here)}${draw(here, locate(cell, step / 2), locate(cell, step), name)}`;
        }
      }
    }
    nets.push(arcs + spokes);
  }
  return { nets, names };
}
