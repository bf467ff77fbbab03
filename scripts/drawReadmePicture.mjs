// Draws the picture in README.md from the running application. After a change to one of its screens:
// node scripts/drawReadmePicture.mjs
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { exportPages, findChromium, installPackages, root, startBackend } from './setUp.mjs';

await installPackages();
const { chromium } = await import('@playwright/test');

// In points, two pixels each. GitHub shows a picture about 900 wide.
const PIXELS = 2;
const picture = { width: 900, height: 464 };
const phoneWidth = 192;
const viewport = { width: 375, height: 812 };

const pages = join(root, 'dist/readme');
if (!(await exportPages(pages))) process.exit(1);
const address = await startBackend(4200, ['--files', pages]);

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({
  viewport,
  deviceScaleFactor: (PIXELS * phoneWidth) / viewport.width, // so that nothing is scaled afterwards
  locale: 'en-GB',
  timezoneId: 'Europe/Moscow',
});
const tools = await page.context().newCDPSession(page);
await tools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 50, bottom: 24 } });

const loading = new Set();
page.on('request', (request) => loading.add(request));
for (const end of ['requestfinished', 'requestfailed']) page.on(end, (request) => loading.delete(request));

const press = (name) => page.getByRole('button', { name, exact: true }).click();
const show = (route, params) => page.evaluate((screen) => globalThis.phone.show(...screen), [route, params]);

const shots = [];

/** Takes the screen that has this text, once everything is loaded and nothing moves any more. */
async function shoot(text) {
  await page.getByText(text, { exact: true }).first().waitFor();
  const isLight = await page.evaluate(() => globalThis.phone.getStatusBar() === 'light');
  // Clock and battery come in, the developers' button goes.
  const style = `
    body::before, body::after { position: fixed; z-index: 1; color: ${isLight ? 'white' : '#1B1E23'} }
    body::before { content: '9:41'; top: 17px; left: 34px; font: 16px/20px VelmoraSansTextBold }
    body::after {
      content: ''; top: 20px; right: 30px; width: 18px; height: 7px; padding: 2px;
      border: 1px solid; border-radius: 4px; background: currentColor content-box;
    }
    [aria-label='Логи'] { visibility: hidden }`;
  let shot;
  let last;
  do {
    last = shot;
    await page.waitForTimeout(1000);
    shot = await page.screenshot({ style });
  } while (loading.size || !last?.equals(shot));
  shots.push(shot.toString('base64'));
}

await page.goto(address);
await press('Log in');
await page.getByRole('radio', { name: 'Moscow' }).click();
await shoot('Packages');

await press(/Vizezad/);
await shoot('Select the model');

// The screen leaves out the year, and the customer stands beside the name of the place.
await page.evaluate(() => globalThis.phone.position.move({ latitude: 55.765, longitude: 37.608 }));
const nextYear = new Date().getFullYear() + 1;
await show('RentMapModel', {
  selectedFrom: `${nextYear}-05-14T10:00`,
  selectedTill: `${nextYear}-05-17T10:00`,
});
await shoot('Subscribe');

// Row 26 of the table in backend/README.md has a car.
await show('Phone');
await page.getByRole('textbox').fill('+79000000026');
await page.getByRole('checkbox').click();
await press('Continue');
await page.getByRole('textbox', { name: /4/ }).pressSequentially('1234');
await press('Cancel');
await page.reload();
await page.getByText('Manage car').click();
await shoot('Doors are closed');

const board = await browser.newPage({ viewport: picture });
await board.setContent(`
  <style>
    body { margin: 0 }
    main {
      display: flex; gap: 20px; padding: 20px; border-radius: 16px;
      background: linear-gradient(165deg, #EAF8FC, #D3E4EF);
    }
    img {
      width: ${phoneWidth}px; border: 4px solid #16202B; border-radius: 28px;
      background: #16202B; box-shadow: 0 8px 24px #0B244733;
    }
  </style>
  <main>${shots.map((shot) => `<img src="data:image/png;base64,${shot}" />`).join('')}</main>`);
const camera = await board.context().newCDPSession(board);
await camera.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });
const clip = { x: 0, y: 0, ...picture, scale: PIXELS };
const { data } = await camera.send('Page.captureScreenshot', { format: 'webp', quality: 90, clip });
await browser.close();

writeFileSync(join(root, 'assets/readme.webp'), Buffer.from(data, 'base64'));
process.exit(0);
