import { EDGE, RINGS, TURNS, type CityPlan } from './createCityPlan.ts';
import type { Tile } from './createTile.ts';
import { districts, mainRoads, rings } from './names.ts';

/** Turns and distances where a city's districts have their names: between the rings and the main roads. */
const DISTRICTS = [
  ...[1.5, 4.5, 7.5, 10.5].map((turn) => [3.1, turn]),
  ...[0.5, 2.5, 4.5, 6.5, 8.5, 9.5].map((turn) => [5, turn]),
];

/** Names of a city and its parts: the whole on small maps, districts closer by, then main roads. */
export function drawNames(plan: CityPlan, tile: Tile) {
  const { zoom } = tile;
  const see = (distance: number, turn: number) => tile.toTile(plan.locate(distance, turn));
  const centre = (text: string) =>
    `<g font-size="12" font-weight="700">${tile.name(text, tile.toTile(plan.centre))}</g>`;

  if (zoom < 10) return zoom < 5 ? '' : centre(plan.title);
  const { near, far } = tile.lookFrom(plan);
  if (near > EDGE) return '';
  if (zoom < 13)
    return [
      centre('Центр'),
      ...DISTRICTS.map(([distance, turn], index) =>
        zoom === 10 && distance < 4
          ? ''
          : tile.name(districts[(index + 5 * plan.seed) % districts.length], see(distance, turn)),
      ),
    ].join('');

  const ringNames = RINGS.flatMap((ring, index) => {
    const length = (ring * plan.unit * tile.scale * 2 * Math.PI) / TURNS;
    return Array.from({ length: TURNS }, (_, turn) => turn)
      .filter((turn) => turn % Math.ceil(400 / length) === 0)
      .map((turn) =>
        tile.nameAlong(
          rings[index],
          [0, 0.5, 1].map((share) => see(ring, turn + share)),
        ),
      );
  });
  // Once on every stretch of a main road that is long enough.
  const stretch = 3 / 2 ** (zoom - 12);
  const first = Math.max(0, Math.floor((near - 1) / stretch));
  const last = Math.min(far, EDGE) / stretch;
  const roadNames = Array.from({ length: TURNS }, (_, turn) => {
    let names = '';
    for (let index = first; index < last; index += 1) {
      const [from, middle, to] = [0, 0.5, 1].map((share) => see(1 + (index + share) * stretch, turn));
      names += tile.nameAlong(mainRoads[(turn + 3 * plan.seed) % mainRoads.length], [from, middle, to]);
    }
    return names;
  });
  return [...ringNames, ...roadNames].join('');
}
