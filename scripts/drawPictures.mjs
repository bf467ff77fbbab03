// Draws the pictures that the application brings along into assets/images. After a change to backend/pictures:
// npx node scripts/drawPictures.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { chromium } from '@playwright/test';

import { drawCar } from '../backend/pictures/drawCar.ts';
import { drawHomeBanner } from '../backend/pictures/drawHomeBanner.ts';
import { createDefinitions } from '../backend/pictures/drawing/createDefinitions.ts';
import { writePicture } from '../backend/pictures/drawing/writePicture.ts';
import { drawOpenTrunk } from '../backend/pictures/drawOpenTrunk.ts';
import { drawRoad } from '../backend/pictures/drawRoad.ts';
import { drawTariffPicture } from '../backend/pictures/drawTariffPicture.ts';
import { drawLift, drawWheelChange } from '../backend/pictures/drawTireFitting.ts';
import { drawScene } from '../backend/pictures/place/drawScene.ts';
import { sceneries } from '../backend/pictures/place/sceneries.ts';
import { findChromium, root } from './setUp.mjs';

/**
 * These carry no paint: whoever draws one spreads it and adds a colour, so the same suv comes out
 * white, red, blue or grey. They have to stand above `pictures`, whose calls run at once and read
 * them; the functions further down are hoisted and may stay there.
 */
const suv = { body: 'suv', length: 452, axleDistance: 280, height: 175.5, wheel: 3 };
const filmCar = { body: 'crossover', length: 436, axleDistance: 268, height: 164, wheel: 2 };
const hatchback = { body: 'hatchback', length: 406, axleDistance: 252, height: 148, wheel: 1 };
const sedan = { body: 'sedan', length: 460, axleDistance: 276, height: 145, wheel: 2 };

/** By file, each with its width in points. */
const pictures = {
  'banners/2023_winter/banner': [drawHomeBanner(), 375],
  'tariff_cards/2023_winter/freedom': [drawTariffPicture('bridge'), 165],
  'tariff_cards/2023_winter/vozodered': [drawTariffPicture('evening'), 165],
  'tariff_cards/2023_winter/vavova': [drawTariffPicture('dunes'), 165],
  'tariff_cards/2023_winter/country': [drawTariffPicture('hills'), 165],
  road: [drawRoad(), 343],
  'promo/yearPromotion/2023_winter/yearPromotion': [drawYearPromotion(), 343],
  'promo/bannerrent': [drawGame({ height: 202, horizon: 112, scale: 0.3, ground: 139 }), 343],
  'promo/new-year-game': [drawGame({ height: 100, horizon: 64, scale: 0.35, ground: 84 }), 343],
  'promo/skyrunner_car_promo': [drawCar({ ...filmCar, paint: '#1D2228', view: 'threeQuarter' }), 311],
  'home_banners/session-prolongation': [drawCar({ ...suv, paint: '#F3F5F6', view: 'threeQuarter' }), 160],
  'home_banners/priority-rent': [drawCar({ ...sedan, paint: '#10A3C8', view: 'threeQuarter' }), 160],
  'screens/priority-rent': [drawWelcome({ ...sedan, paint: '#10A3C8' }), 375],
  'screens/rent-with-bonus': [drawWelcome({ ...suv, paint: '#B21F24' }), 375],
  'key/dorna': [drawKeyCar(hatchback), 254],
  'key/pelion': [drawKeyCar(suv), 254],
  'key/open-trunk': [drawOpenTrunk(), 180],
  'tire_fitting/lift': [drawLift(), 343],
  'tire_fitting/wheel-change': [drawWheelChange(), 343],
};

/** Room for a title in the sky, and for a strip with a text on the ground. */
function drawYearPromotion() {
  const definitions = createDefinitions();
  const frame = { left: 0, top: 0, width: 343, height: 279 };
  // The numbers are points of the frame: with the ground at 198 of 279, 81 points stay below the
  // car for the strip.
  const scene = drawScene(sceneries.bridge, { ...suv, paint: '#B21F24' }, definitions, {
    ...frame,
    horizon: 156,
    sun: { x: 256, y: 88, radius: 38 },
    car: { scale: 0.56, nose: 326, ground: 198 },
  });
  return writePicture(frame, definitions, scene);
}

/** Lies under the status bar and a white way back: the upper 60 points stay free, under a dark enough sky. */
function drawWelcome(parked) {
  const definitions = createDefinitions();
  const frame = { left: 0, top: 0, width: 375, height: 280 };
  // The sun reaches up to 112 − 34 = 78, so it keeps below the 60 free points.
  const scene = drawScene(sceneries.evening, parked, definitions, {
    ...frame,
    horizon: 174,
    sun: { x: 276, y: 112, radius: 34 },
    car: { scale: 0.66, nose: 355, ground: 246 },
  });
  return writePicture(frame, definitions, scene);
}

/** Snow falls on the New Year game. */
function drawGame({ height, horizon, scale, ground }) {
  const definitions = createDefinitions();
  const frame = { left: 0, top: 0, width: 343, height };
  // The sun follows the horizon, so that it fits both heights: a horizon of 112 puts it at 53.8
  // with a radius of 24.6, one of 64 at 30.7 with 14.1. Its lower edge stays at 0.7 of the
  // horizon, above the ground.
  const scene = drawScene(sceneries.evening, { ...suv, paint: '#10A3C8' }, definitions, {
    ...frame,
    horizon,
    sun: { x: 250, y: 0.48 * horizon, radius: 0.22 * horizon },
    car: { scale, nose: 328, ground },
  });
  // Fixed steps that wrap at the edges scatter the flakes without chance, so each run draws the
  // same snow. Flake 6 has x = 370.8 % 343 = 27.8 and, at a height of 202, y = 226.2 % 202 = 24.2.
  // The radii take turns: 1, 1.5 and 2.
  const snow = Array.from({ length: 70 }, (_, flake) => {
    const [x, y] = [(flake * 61.8) % 343, (flake * 37.7) % height];
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${1 + (flake % 3) * 0.5}" fill="#FFFFFF" fill-opacity=".7"/>`;
  });
  // The snow comes after the scene, because SVG paints later elements on top: it falls in front of
  // the car.
  return writePicture(frame, definitions, scene + snow.join(''));
}

/** From above with the nose down, so that each button of the digital key lies on the part that it commands. */
function drawKeyCar(measures) {
  const [width, height] = [254, 356];
  const car = drawCar({ ...measures, paint: '#B9C3CB', view: 'above' });
  // The turn takes (x, y) to (y, −x), so the left end of the car comes to lie at the bottom.
  // `replace` changes the first "<svg " alone, which gives the inner picture its place around the
  // origin, the middle of the viewBox. 330 × 462 has nearly the proportions of 254 × 356, so
  // hardly any margin is added.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="-165 -231 330 462"><g transform="rotate(-90)">${car.replace('<svg ', '<svg x="-260" y="-110" ')}</g></svg>`;
}

/**
 * All drawings are finished by now, since `pictures` called them while it was built: one that
 * throws ends the script before a browser starts or a file is written.
 */
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

for (const [name, [svg, width]] of Object.entries(pictures)) {
  // Three pixels to a point are enough for the sharpest phones.
  const bytes = Buffer.from(await page.evaluate(toWebP, { svg, width: 3 * width }), 'base64');
  // Names hold folders, which are made where they are missing; a picture that is there already is
  // overwritten.
  const file = join(root, 'assets', 'images', `${name}.webp`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, bytes);
  console.log(`${name}.webp, ${Math.round(bytes.length / 1024)} kB`);
}
// An open browser would keep the script from ending.
await browser.close();

/** Runs in the browser. */
async function toWebP({ svg, width }) {
  // Playwright sends only the text of this function to the page, so it can use its argument and
  // what the browser offers, but nothing else from this module.
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  // Before this the image has no size yet, and the height below could not be worked out.
  await image.decode();
  // The height follows from the picture's own proportions: a key car of 254 × 356 points, asked
  // for at 762 pixels, becomes 1068 high.
  const canvas = new OffscreenCanvas(width, Math.round((width * image.height) / image.width));
  canvas.getContext('2d').drawImage(image, 0, 0, canvas.width, canvas.height);
  const blob = await canvas.convertToBlob({ type: 'image/webp', quality: 0.92 });
  // Only values that can be serialized come back from the page, so the bytes travel as base64 and
  // the caller decodes them.
  return btoa(String.fromCharCode(...new Uint8Array(await blob.arrayBuffer())));
}
