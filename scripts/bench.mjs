// How fast the application is, beside a bare frame: the same store, stack and drawer around one line of text.
// It reports and never fails a build: the figures depend on the machine, their ratios less. That of a press still differs
// by a fifth from run to run.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { exportPages, findChromium, installPackages, startBackend } from './setUp.mjs';

await installPackages();
const { chromium } = await import('@playwright/test');

const STARTS = 15; // single ones differ by a third, whatever else the machine does
const TOURS = 5;
const SLOWDOWN = 4;

const tour = ['Phone', 'FaqList', 'RentModelList', 'SOS', 'RentMapModel', 'Documents', 'CenterNotifications'];

/** What a customer waits for, where the first press leads, and a long way round. */
const application = {
  name: 'application',
  isThere: 'Тарифы',
  press: 'Vizezad',
  next: 'Выберите модель',
  tour: [...tour, ...tour],
};
const bareFrame = {
  name: 'bare frame',
  env: { BARE_FRAME: '1' },
  isThere: 'One line of text',
  press: 'One line of text',
  next: 'Next',
  tour: [...tour, ...tour].map(() => 'Next'),
};

const folder = mkdtempSync(join(tmpdir(), 'carvesta-bench-'));
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
const browser = await chromium.launch({ executablePath: findChromium() });

/** Builds and serves one of the two. */
async function serve({ name, env }) {
  console.log(`Building the ${name}…`);
  const pages = join(folder, name);
  if (!(await exportPages(pages, env))) process.exit(1);
  return startBackend(4100, ['--files', pages]);
}

const newContext = (storageState) =>
  browser.newContext({ viewport: { width: 375, height: 667 }, locale: 'ru-RU', storageState });

/** A guest who has been here before and has chosen a city: the start leads home. */
async function visitOnce(address) {
  const context = await newContext();
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => globalThis.phone);
  await page.getByText('Войти').waitFor();
  await page.evaluate(() => globalThis.phone.show('HomeDrawer'));
  await page.getByText('Москва', { exact: true }).last().click();
  await page.getByText(application.isThere, { exact: true }).waitFor();
  await page.waitForTimeout(1000);
  const state = await context.storageState();
  await context.close();
  return state;
}

/** Runs in the page: tells when a text first stands there. */
function watchFor(text) {
  globalThis.timeOf = (wanted) =>
    new Promise((tell) => {
      const look = () => {
        if (!document.body?.textContent.includes(wanted)) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => tell(performance.now())));
      };
      const observer = new MutationObserver(look);
      observer.observe(document, { childList: true, subtree: true, characterData: true });
      look();
      setTimeout(() => tell(NaN), 60_000);
    });
  globalThis.isThere = globalThis.timeOf(text);
}

async function measure({ address, storageState, isThere, press, next, tour }, isTouring) {
  const context = await newContext(storageState);
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await tools.send('Network.enable');
  let bytes = 0;
  tools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));

  await page.addInitScript(watchFor, isThere);
  await page.goto(address);
  const cold = await page.evaluate(() => globalThis.isThere);
  const loaded = bytes;

  await page.waitForTimeout(1500);
  const nextAt = page.evaluate((text) => globalThis.timeOf(text), next);
  const pressedAt = await page.evaluate(() => performance.now());
  await page.getByText(press, { exact: true }).first().click();
  const pressed = (await nextAt) - pressedAt;
  if (!isTouring) {
    await context.close();
    return { cold, loaded, pressed };
  }

  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  for (const route of tour) {
    await page.evaluate((name) => globalThis.phone.show(name), route);
    await page.waitForTimeout(300);
    await page.keyboard.press('Escape');
    await page.waitForTimeout(100);
  }
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await tools.send('Runtime.getHeapUsage');
  await context.close();
  return { cold, loaded, pressed, usedSize };
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

const sides = [];
for (const side of [application, bareFrame]) sides.push({ ...side, address: await serve(side), runs: [] });
sides[0].storageState = await visitOnce(sides[0].address);

console.log('Measuring, which takes some minutes…');
// In turns, so that whatever else the machine does meets both.
for (let run = 0; run < STARTS; run++)
  for (const side of sides) side.runs.push(await measure(side, run < TOURS));
await browser.close();

console.log(`\nMedian of ${STARTS} starts and ${TOURS} tours, processor slowed down ${SLOWDOWN} times\n`);
console.log(`${''.padEnd(34)}application   bare frame   ratio`);
for (const [name, key, unit, size] of [
  ['cold start to the first screen', 'cold', 'ms', 1],
  ['loaded until then', 'loaded', 'kB', 1e3],
  ['press to the next screen', 'pressed', 'ms', 1],
  ['memory after a long tour', 'usedSize', 'MB', 1e6],
]) {
  const [own, bare] = sides.map(({ runs }) => median(runs.flatMap((run) => run[key] ?? [])) / size);
  const cell = (number) => `${number.toFixed(unit === 'MB' ? 1 : 0)} ${unit}`.padStart(11);
  console.log(`${name.padEnd(34)}${cell(own)}  ${cell(bare)}   ${(own / bare).toFixed(2).padStart(5)}`);
}
process.exit(0);
