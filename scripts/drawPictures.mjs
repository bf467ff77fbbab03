// Draws the pictures that the application brings along into assets/images. Run it after a change to backend/pictures.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { chromium } from '@playwright/test';

import { drawHomeBanner } from '../backend/pictures/drawHomeBanner.ts';
import { drawTariffPicture } from '../backend/pictures/drawTariffPicture.ts';
import { findChromium, root } from './setUp.mjs';

// Pixels to a point: enough for the sharpest phones.
const DENSITY = 3;

const pictures = {
  'banners/2023_winter/banner': drawHomeBanner(),
  'tariff_cards/2023_winter/freedom': drawTariffPicture('bridge'),
  'tariff_cards/2023_winter/vozodered': drawTariffPicture('evening'),
  'tariff_cards/2023_winter/vavova': drawTariffPicture('dunes'),
  'tariff_cards/2023_winter/country': drawTariffPicture('hills'),
};

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

for (const [name, svg] of Object.entries(pictures)) {
  const bytes = await page.evaluate(toWebP, { svg, density: DENSITY });
  const file = join(root, 'assets', 'images', `${name}.webp`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, Buffer.from(bytes, 'base64'));
  console.log(`${name}.webp`, `${Math.round((bytes.length * 3) / 4096)} kB`);
}
await browser.close();

/** Runs in the browser. */
async function toWebP({ svg, density }) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = new OffscreenCanvas(image.width * density, image.height * density);
  canvas.getContext('2d').drawImage(image, 0, 0, canvas.width, canvas.height);
  const blob = await canvas.convertToBlob({ type: 'image/webp', quality: 0.92 });
  return btoa(String.fromCharCode(...new Uint8Array(await blob.arrayBuffer())));
}
