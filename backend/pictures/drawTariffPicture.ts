/*
 * Draws the card picture of a tariff: the place picks both scenery and car, drawScene composes
 * them, and writePicture wraps the result with its definitions.
 */
import { createDefinitions } from './drawing/createDefinitions.ts';
import { writePicture } from './drawing/writePicture.ts';
import { drawScene, type Parked } from './place/drawScene.ts';
import { sceneries, type Place } from './place/sceneries.ts';

const WIDTH = 165;
const HEIGHT = 204;

/**
 * Keyed by Place, so a new place doesn't compile until it has a car.
 */
const cars: Record<Place, Parked> = {
  bridge: { body: 'crossover', length: 423, axleDistance: 264, height: 161.5, paint: '#F3F5F6', wheel: 1 },
  evening: { body: 'sedan', length: 460, axleDistance: 276, height: 145, paint: '#C0382E', wheel: 2 },
  dunes: { body: 'hatchback', length: 399, axleDistance: 252, height: 149.5, paint: '#1F6DB8', wheel: 1 },
  hills: { body: 'suv', length: 452, axleDistance: 280, height: 175.5, paint: '#2F3C47', wheel: 3 },
};

/** A tariff card's picture. The bridge belongs to the tariff with a badge: its car stands above that. */
export function drawTariffPicture(place: Place) {
  const definitions = createDefinitions();
  // Moves the layout up, not the picture's edge: for the bridge the horizon lies at 0.62 * 178 =
  // 110.4 instead of 126.5, and the front wheel stands at 156.6 instead of 179.5.
  const height = place === 'bridge' ? HEIGHT - 26 : HEIGHT;
  const scene = drawScene(sceneries[place], cars[place], definitions, {
    width: WIDTH,
    height: HEIGHT,
    horizon: 0.62 * height,
    sun: { x: 116, y: 0.347 * height, radius: 28 },
    car: { scale: 0.56, nose: WIDTH - 9, ground: 0.88 * height },
  });
  return writePicture({ left: 0, top: 0, width: WIDTH, height: HEIGHT }, definitions, scene);
}
