/*
 * Checks the camera's arithmetic on a view of 375 by 667 near Moscow: a region or a set of points
 * becomes a camera, and the result is turned back into a region or into places in the view, where
 * it can be compared with what was asked.
 */
import {
  dragCamera,
  getCameraOfPoints,
  getCameraOfRegion,
  getRegion,
  getWorldSize,
  toCoordinates,
  toSpot,
} from './camera';
import type { Camera } from './camera';

const view = { width: 375, height: 667 };
const moscow = { latitude: 55.7558, longitude: 37.6176 };

/**
 * Follows the same formula as the plane's own `getPlace`: the camera's spot falls on the middle of
 * the view, here 187.5 and 333.5, and distances from it grow with the world size.
 */
function getPlace(camera: Camera, point: typeof moscow) {
  const spot = toSpot(point);
  const worldSize = getWorldSize(camera.zoom);
  return {
    x: (spot.x - camera.x) * worldSize + view.width / 2,
    y: (spot.y - camera.y) * worldSize + view.height / 2,
  };
}

test.each([
  ['wide', { ...moscow, latitudeDelta: 0.01, longitudeDelta: 0.15 }, 'longitudeDelta'],
  ['high', { ...moscow, latitudeDelta: 0.35, longitudeDelta: 0.05 }, 'latitudeDelta'],
] as const)('a %s region fills the view and shows whole', (_case, region, side) => {
  const shown = getRegion(getCameraOfRegion(region, view), view);
  expect(shown.latitude).toBeCloseTo(region.latitude, 6);
  expect(shown.longitude).toBeCloseTo(region.longitude, 6);
  // Only the side that limits the zoom comes back as asked; the other shows more, as the region
  // and the view differ in shape.
  expect(shown[side]).toBeCloseTo(region[side], 3);
  // The allowance is for the flat map, on which the middle latitude is not exactly halfway between
  // the north and south edges.
  expect(shown.latitudeDelta).toBeGreaterThanOrEqual(region.latitudeDelta - 0.001);
  expect(shown.longitudeDelta).toBeGreaterThanOrEqual(region.longitudeDelta - 0.001);
});

test('points lie inside the padding, as large as they can', () => {
  const points = [moscow, { latitude: 55.8, longitude: 37.7 }, { latitude: 55.6, longitude: 37.65 }];
  const camera = getCameraOfPoints(points, view, { top: 150, right: 20, bottom: 250, left: 40 }, 20);
  const places = points.map((point) => getPlace(camera, point));
  // Height is the tighter side here: 667 - 150 - 250 leaves 267 points, so the outermost points
  // touch both paddings, while the width has room to spare.
  expect(Math.min(...places.map(({ y }) => y))).toBeCloseTo(150);
  expect(Math.max(...places.map(({ y }) => y))).toBeCloseTo(667 - 250);
  expect(Math.min(...places.map(({ x }) => x))).toBeGreaterThan(40);
  expect(Math.max(...places.map(({ x }) => x))).toBeLessThan(375 - 20);
});

test('a single point is shown from as near as the map allows', () => {
  const camera = getCameraOfPoints([moscow], view, { top: 0, right: 0, bottom: 100, left: 0 }, 18.5);
  // One point has no extent, so the fitting zoom is infinite and the limit decides.
  expect(camera.zoom).toBe(18.5);
  // The bottom padding of 100 lifts the point by half of that, from 333.5 to 283.5.
  expect(getPlace(camera, moscow).y).toBeCloseTo((667 - 100) / 2);
});

test('what a finger has taken stays under it, also while the map grows', () => {
  const camera = getCameraOfRegion({ ...moscow, latitudeDelta: 0.1, longitudeDelta: 0.1 }, view);
  const taken = { latitude: 55.77, longitude: 37.6 };
  // Moves and zooms in one step: 1.3 levels enlarge the map about 2.46 times, yet the taken point
  // must land exactly on the target.
  const moved = dragCamera(camera, view, getPlace(camera, taken), { x: 30, y: 600 }, 1.3);
  expect(getPlace(moved, taken).x).toBeCloseTo(30);
  expect(getPlace(moved, taken).y).toBeCloseTo(600);
  expect(moved.zoom).toBeCloseTo(camera.zoom + 1.3);
  // The way to a spot and back must also return the latitude it began with.
  expect(toCoordinates(toSpot(taken)).latitude).toBeCloseTo(taken.latitude);
});
