import { TILE_SIZE, getWorldSize } from './camera';
import type { Camera, Size } from './camera';

/** The first and the last tile in sight, in tiles from the world's upper left corner. */
type Range = { left: number; top: number; right: number; bottom: number };

/** A drawing of a part of the world. Its `origin` is its upper left corner and the zoom that it was drawn for. */
export type Sheet = { origin: Camera; level: number; range: Range };

/** A tile is 512 wide and covers what four of 256 would, so its level is one lower than the zoom. */
const LEVELS_BELOW_ZOOM = 1;
const MAX_LEVEL = 18;

function getRange(camera: Camera, view: Size, level: number, margin: number): Range {
  const worldSize = getWorldSize(camera.zoom);
  const last = 2 ** level - 1;
  const getTile = (place: number) => Math.max(0, Math.min(last, Math.floor(place * 2 ** level)));
  return {
    left: getTile(camera.x - (view.width / 2 + margin) / worldSize),
    top: getTile(camera.y - (view.height / 2 + margin) / worldSize),
    right: getTile(camera.x + (view.width / 2 + margin) / worldSize),
    bottom: getTile(camera.y + (view.height / 2 + margin) / worldSize),
  };
}

const contains = (outer: Range, inner: Range) =>
  outer.left <= inner.left &&
  outer.top <= inner.top &&
  outer.right >= inner.right &&
  outer.bottom >= inner.bottom;

/** At rest a drawing has to be sharp. On the way it may be too small by half a level and too large by one and a half. */
function serves(drawnFor: number, zoom: number, isResting: boolean) {
  const growth = zoom - drawnFor;
  return isResting ? Math.abs(growth) < 0.001 : growth > -0.5 && growth < 1.5;
}

/** The old sheet as long as it serves, else one that covers the view and a little more. */
export function getSheet(camera: Camera, view: Size, isResting: boolean, old?: Sheet): Sheet {
  if (old && serves(old.origin.zoom, camera.zoom, isResting)) {
    if (contains(old.range, getRange(camera, view, old.level, 0))) return old;
    return { ...old, range: getRange(camera, view, old.level, TILE_SIZE / 4) };
  }
  const level = Math.max(0, Math.min(MAX_LEVEL, Math.round(camera.zoom) - LEVELS_BELOW_ZOOM));
  const range = getRange(camera, view, level, TILE_SIZE / 4);
  const origin = { x: range.left / 2 ** level, y: range.top / 2 ** level, zoom: camera.zoom };
  return { origin, level, range };
}
