// Draws the pictures that the application brings along into assets/images. After a change to backend/pictures:
// npx node scripts/drawPictures.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { chromium } from '@playwright/test';

import { createDefinitions } from '../backend/pictures/drawing/createDefinitions.ts';
import { drawCar } from '../backend/pictures/drawCar.ts';
import { drawHomeBanner } from '../backend/pictures/drawHomeBanner.ts';
import { drawTariffPicture } from '../backend/pictures/drawTariffPicture.ts';
import { drawScene } from '../backend/pictures/place/drawScene.ts';
import { sceneries } from '../backend/pictures/place/sceneries.ts';
import { writePicture } from '../backend/pictures/drawing/writePicture.ts';
import { findChromium, root } from './setUp.mjs';

const suv = { body: 'suv', length: 452, axleDistance: 280, height: 175.5, wheel: 3 };
const sedan = { body: 'sedan', length: 460, axleDistance: 276, height: 145, wheel: 2 };

/** By file, each with its width in points. */
const pictures = {
  'banners/2023_winter/banner': [drawHomeBanner(), 375],
  'tariff_cards/2023_winter/freedom': [drawTariffPicture('bridge'), 165],
  'tariff_cards/2023_winter/vozodered': [drawTariffPicture('evening'), 165],
  'tariff_cards/2023_winter/vavova': [drawTariffPicture('dunes'), 165],
  'tariff_cards/2023_winter/country': [drawTariffPicture('hills'), 165],
  'promo/yearPromotion/2023_winter/yearPromotion': [drawYearPromotion(), 343],
  'home_banners/session-prolongation': [drawCar({ ...suv, paint: '#F3F5F6', view: 'threeQuarter' }), 160],
  'home_banners/priority-rent': [drawCar({ ...sedan, paint: '#10A3C8', view: 'threeQuarter' }), 160],
};

/** Room for a title in the sky, and for a strip with a text on the ground. */
function drawYearPromotion() {
  const definitions = createDefinitions();
  const frame = { left: 0, top: 0, width: 343, height: 279 };
  const scenery = { ...sceneries.bridge, ground: ['#B9DFE9', '#0E5A78'] };
  const scene = drawScene(scenery, { ...suv, paint: '#B21F24' }, definitions, {
    ...frame,
    horizon: 156,
    sun: { x: 256, y: 88, radius: 38 },
    car: { scale: 0.56, nose: 326, ground: 198 },
  });
  return writePicture(frame, definitions, scene);
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

for (const [name, [svg, width]] of Object.entries(pictures)) {
  // Three pixels to a point are enough for the sharpest phones.
  const bytes = Buffer.from(await page.evaluate(toWebP, { svg, width: 3 * width }), 'base64');
  const file = join(root, 'assets', 'images', `${name}.webp`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, bytes);
  console.log(`${name}.webp, ${Math.round(bytes.length / 1024)} kB`);
}
await browser.close();

/** Runs in the browser. */
async function toWebP({ svg, width }) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = new OffscreenCanvas(width, Math.round((width * image.height) / image.width));
  canvas.getContext('2d').drawImage(image, 0, 0, canvas.width, canvas.height);
  const blob = await canvas.convertToBlob({ type: 'image/webp', quality: 0.92 });
  return btoa(String.fromCharCode(...new Uint8Array(await blob.arrayBuffer())));
}
