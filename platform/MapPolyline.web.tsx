/*
 * Draws a line on the browser map as an SVG, measured from the origin of the plane's first sheet.
 * The component follows the plane's sheets through a subscription, and registers its element with
 * the plane under that same origin. Without a sheet it draws nothing.
 */
import { use, useLayoutEffect, useRef, useSyncExternalStore } from 'react';

import { getWorldSize, toSpot } from './mapPlane/camera';
import { MapPlaneContext } from './mapPlane/MapPlaneContext';
import type { MapPolylineProps } from './MapPolyline.types';

export function MapPolyline({ coordinates, strokeColor, strokeWidth }: MapPolylineProps) {
  const plane = use(MapPlaneContext)!;
  const [sheet] = useSyncExternalStore(plane.sheets.subscribe, plane.sheets.get);
  const drawing = useRef<HTMLDivElement>(null);
  const origin = sheet?.origin;
  // Stands before the early return because hooks have to run in every render. A new origin
  // registers the drawing afresh.
  useLayoutEffect(() => (origin ? plane.addSheet(drawing.current!, origin) : undefined), [plane, origin]);
  if (!sheet || !origin) return null;

  const worldSize = getWorldSize(origin.zoom);
  // Turns a share of the world into a distance from the origin, rounded to tenths: in a world 1024
  // wide, 0.75 seen from 0.5 is 256.
  const toLocal = (place: number, start: number) => Math.round((place - start) * worldSize * 10) / 10;
  const points = coordinates
    .map(toSpot)
    .map(({ x, y }) => `${toLocal(x, origin.x)},${toLocal(y, origin.y)}`)
    .join(' ');

  // As large as the tiles: a line that leaves the view far behind would make a huge picture.
  const { level, range } = sheet;
  // Tile numbers become shares of the world: at level 2, column 1 begins at 1/4. The right and
  // bottom tiles belong to the range, hence the + 1 below.
  const left = toLocal(range.left / 2 ** level, origin.x);
  const top = toLocal(range.top / 2 ** level, origin.y);
  const width = toLocal((range.right + 1) / 2 ** level, origin.x) - left;
  const height = toLocal((range.bottom + 1) / 2 ** level, origin.y) - top;

  return (
    <div ref={drawing} style={{ position: 'absolute', transformOrigin: '0 0', willChange: 'transform' }}>
      <svg
        viewBox={`${left} ${top} ${width} ${height}`}
        style={{ position: 'absolute', left, top, width, height, pointerEvents: 'none' }}
      >
        <polyline
          points={points}
          fill="none"
          stroke={strokeColor}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </svg>
    </div>
  );
}
