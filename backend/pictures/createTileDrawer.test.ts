/*
 * Checks that map tiles fit together at their borders. For each level it draws one tile with its
 * right and lower neighbours, reads lines and names back out of the SVG text, and compares what
 * both sides show at the shared border.
 */
import { createTileDrawer } from './createTileDrawer.ts';
import { parsePath, pieces, sample } from './drawing/path.ts';
import { toWorld } from './map/createCityPlan.ts';

const drawTile = createTileDrawer([
  { title: { ru: 'Москва' }, coordinates: [37.6176, 55.7558] },
  { title: { ru: 'Воронеж' }, coordinates: [39.2003, 51.6615] },
]);

/** Where lines cross a border of the tile, with their colour and width. */
function getCrossings(tile: string, axis: 0 | 1, border: number) {
  // Leaves out the tile's first path. The remaining attributes are kept as raw text, so two lines
  // match only if colour and width are written alike.
  const lines = [...tile.matchAll(/<path d="([^"]+)" ([^/]+)\/>/g)].slice(1);
  return lines.flatMap(([, path, look]) =>
    parsePath(path).flatMap((curve) => {
      const points = pieces(curve).length ? sample(curve, 32) : [];
      return points.slice(1).flatMap((point, index) => {
        const before = points[index];
        // A point exactly on the border counts as beyond it, so a line through 511, 512 and 513 is
        // found once, not twice.
        if (before[axis] < border === point[axis] < border) return [];
        const share = (border - before[axis]) / (point[axis] - before[axis]);
        const place = before[1 - axis] + (point[1 - axis] - before[1 - axis]) * share;
        // Crossings within 1 of a corner are dropped, as small differences could put them on the
        // border in one tile and outside it in the other.
        return place > 1 && place < 511 ? [{ look, place }] : [];
      });
    }),
  );
}

const getNames = (tile: string, shift: [number, number]) =>
  [...tile.matchAll(/<text x="([-\d.]+)" y="([-\d.]+)"[^>]*>([^<]+)/g)].map(([, x, y, name]) => ({
    name,
    x: Number(x) - shift[0],
    y: Number(y) - shift[1],
  }));

test.each([8, 9, 10, 11, 12, 13, 14, 15, 16, 17])('neighbours join at level %i', (level) => {
  // The shares of the world are scaled to the 2 ** level tiles of a side: 0.6 at level 8 gives
  // 153.6 and so tile 153.
  const [column, row] = toWorld([37.66, 55.745]).map((share) => Math.floor(share * 2 ** level));
  const tile = drawTile(level, column, row);
  for (const axis of [0, 1] as const) {
    const next = drawTile(level, column + (axis ? 0 : 1), row + (axis ? 1 : 0));

    const [here, there] = [getCrossings(tile, axis, 512), getCrossings(next, axis, 0)];
    expect(here.length).toBeGreaterThan(0);
    // Places may differ by less than 0.6. The comparison runs both ways, so a line that stops at
    // the border fails whichever tile it is in.
    const isIn = (crossings: typeof here) => (one: (typeof here)[number]) =>
      crossings.some(({ look, place }) => look === one.look && Math.abs(place - one.place) < 0.6);
    expect(here.filter((one) => !isIn(there)(one))).toEqual([]);
    expect(there.filter((one) => !isIn(here)(one))).toEqual([]);

    const shift: [number, number] = axis ? [0, 512] : [512, 0];
    // Names near the border are shifted into the neighbour's coordinates, where an x of 530
    // becomes 18. They may be cut there, so the neighbour has to repeat them at the same spot.
    const cut = getNames(tile, shift).filter(({ x, y }) => Math.abs(axis ? y : x) < 50);
    const names = getNames(next, [0, 0]);
    for (const { name, x, y } of cut)
      expect(names.some((one) => one.name === name && Math.hypot(one.x - x, one.y - y) < 1)).toBe(true);
  }
});
