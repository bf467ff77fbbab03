/*
 * Draws one sheet of tiles as images placed from the sheet's origin, and gives the node around
 * them to the plane, which shifts and scales it as a whole. When as many tiles as the range holds
 * have loaded or failed, the plane is told, and may then drop the sheet behind.
 */
import { useLayoutEffect, useRef } from 'react';

import { settings } from '../settings';
import { getWorldSize } from './camera';
import type { MapPlane } from './createMapPlane';
import type { Sheet } from './getSheet';

const getNumbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

type MapTilesProps = { plane: MapPlane; sheet: Sheet };

export function MapTiles({ plane, sheet: { origin, level, range } }: MapTilesProps) {
  const node = useRef<HTMLDivElement>(null);
  // Runs before the browser paints, so the sheet does not flash up without its transform. An
  // extended sheet keeps the same `origin` object, so the node stays registered.
  useLayoutEffect(() => plane.addSheet(node.current!, origin), [plane, origin]);

  const loaded = useRef(0);
  // Both ends belong to the range: columns 3 to 5 and rows 7 to 8 make 3 * 2 = 6 tiles.
  const count = (range.right - range.left + 1) * (range.bottom - range.top + 1);
  function noteTile() {
    loaded.current += 1;
    if (loaded.current >= count) plane.noteLoaded(origin);
  }

  // The width of a tile at the zoom of the drawing: 512 at zoom 12 and level 11, about 630.35 at
  // zoom 12.3.
  const size = getWorldSize(origin.zoom) / 2 ** level;
  // Whole numbers: between tiles that end in the middle of a pixel, a line of background shows.
  const getEdge = (tile: number, start: number) => Math.round((tile - start * 2 ** level) * size);

  return (
    <div ref={node} style={{ position: 'absolute', transformOrigin: '0 0', willChange: 'transform' }}>
      {getNumbers(range.top, range.bottom).map((row) =>
        getNumbers(range.left, range.right).map((column) => {
          const [left, top] = [getEdge(column, origin.x), getEdge(row, origin.y)];
          // Taken from the next tile's rounded edge, so neighbours meet exactly: at 630.35 the
          // edges 0, 630 and 1261 give widths of 630 and 631.
          const width = getEdge(column + 1, origin.x) - left;
          const height = getEdge(row + 1, origin.y) - top;
          return (
            <img
              key={`${column}/${row}`}
              src={`${settings.MAP_TILES_URL}${level}/${column}/${row}.png`}
              alt=""
              draggable={false}
              style={{ position: 'absolute', left, top, width, height }}
              onLoad={noteTile}
              onError={noteTile}
            />
          );
        }),
      )}
    </div>
  );
}
