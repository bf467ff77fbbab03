import type { EdgePadding, MapRegion } from '../MapView.types';
import type { Coordinates } from '../position.types';

/** A place on the flat world: 0 to 1 from west to east and from north to south. */
export type Spot = { x: number; y: number };
export type Size = { width: number; height: number };
/** The spot in the middle of the view. At zoom 0 the world is 256 wide, and each level doubles it. */
export type Camera = Spot & { zoom: number };

export const TILE_SIZE = 256;
const MAX_LATITUDE = 85.05;

export const getWorldSize = (zoom: number) => TILE_SIZE * 2 ** zoom;

export function toSpot({ latitude, longitude }: Coordinates): Spot {
  const sine = Math.sin((Math.max(-MAX_LATITUDE, Math.min(MAX_LATITUDE, latitude)) * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

export function toCoordinates({ x, y }: Spot): Coordinates {
  const latitude = (Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) * 360) / Math.PI - 90;
  return { latitude, longitude: (x - 0.5) * 360 };
}

const getFittingZoom = (area: Size, room: Size) =>
  Math.log2(Math.min(room.width / area.width, room.height / area.height) / TILE_SIZE);

export function getCameraOfRegion(region: MapRegion, view: Size): Camera {
  const north = toSpot({ ...region, latitude: region.latitude + region.latitudeDelta / 2 }).y;
  const south = toSpot({ ...region, latitude: region.latitude - region.latitudeDelta / 2 }).y;
  const area = { width: region.longitudeDelta / 360, height: south - north };
  return { ...toSpot(region), zoom: getFittingZoom(area, view) };
}

export function getRegion(camera: Camera, view: Size): MapRegion {
  const worldSize = getWorldSize(camera.zoom);
  const half = view.height / 2 / worldSize;
  const north = toCoordinates({ x: camera.x, y: camera.y - half }).latitude;
  const south = toCoordinates({ x: camera.x, y: camera.y + half }).latitude;
  return {
    ...toCoordinates(camera),
    latitudeDelta: north - south,
    longitudeDelta: (view.width / worldSize) * 360,
  };
}

/** The nearest view of all points that keeps the padding free. */
export function getCameraOfPoints(
  points: Coordinates[],
  view: Size,
  padding: EdgePadding,
  maxZoom: number,
): Camera {
  const spots = points.map(toSpot);
  const [west, east] = [Math.min(...spots.map(({ x }) => x)), Math.max(...spots.map(({ x }) => x))];
  const [north, south] = [Math.min(...spots.map(({ y }) => y)), Math.max(...spots.map(({ y }) => y))];
  const room = {
    width: Math.max(1, view.width - padding.left - padding.right),
    height: Math.max(1, view.height - padding.top - padding.bottom),
  };
  const zoom = Math.min(maxZoom, getFittingZoom({ width: east - west, height: south - north }, room));
  const worldSize = getWorldSize(zoom);
  return {
    x: (west + east) / 2 + (padding.right - padding.left) / 2 / worldSize,
    y: (north + south) / 2 + (padding.bottom - padding.top) / 2 / worldSize,
    zoom,
  };
}

/** Never shows more than the world, nor what lies beside it. */
export function keepInWorld(camera: Camera, view: Size, maxZoom: number): Camera {
  const minZoom = Math.log2(Math.max(view.width, view.height) / TILE_SIZE);
  const zoom = Math.max(minZoom, Math.min(maxZoom, camera.zoom));
  const worldSize = getWorldSize(zoom);
  const clamp = (place: number, half: number) => Math.max(half, Math.min(1 - half, place));
  return {
    x: clamp(camera.x, view.width / 2 / worldSize),
    y: clamp(camera.y, view.height / 2 / worldSize),
    zoom,
  };
}

/** What lay under one place of the view comes to lie under another, and the map grows by `levels`. */
export function dragCamera(camera: Camera, view: Size, from: Spot, to: Spot, levels = 0): Camera {
  const before = getWorldSize(camera.zoom);
  const after = getWorldSize(camera.zoom + levels);
  return {
    x: camera.x + (from.x - view.width / 2) / before - (to.x - view.width / 2) / after,
    y: camera.y + (from.y - view.height / 2) / before - (to.y - view.height / 2) / after,
    zoom: camera.zoom + levels,
  };
}

/** The camera on its way. While it zooms, it moves as fast as the eye sees it, not as fast as the world. */
export function getCameraBetween(from: Camera, to: Camera, progress: number): Camera {
  const zoom = from.zoom + (to.zoom - from.zoom) * progress;
  const isZooming = Math.abs(to.zoom - from.zoom) > 0.01;
  const share = isZooming ? (1 - 2 ** (from.zoom - zoom)) / (1 - 2 ** (from.zoom - to.zoom)) : progress;
  return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share, zoom };
}
