// Types, lint, unit tests, journeys. `npm test -- types lint` runs only the steps named.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { exportPages, findChromium, installPackages, run, startBackend, stop } from './setUp.mjs';

const count = { passed: 0, failed: 0 };

const steps = {
  types: async () => (await run('tsc', ['-p', 'tsconfig.json'])) && run('tsc', ['-p', 'tsconfig.web.json']),

  lint: async () => (await run('oxlint', [])) && (await run('oxfmt', ['--check'])) && run('knip', []),

  unit: () => runJest('unit'),

  /** As Android and as iOS, with everything but what is native. */
  'phone-tests': () => runJest('phone-tests', '--config', 'jest.phones.js'),

  async journeys() {
    const pages = join(results, 'pages');
    const isGood =
      (await exportPages(pages)) &&
      (await run('playwright', ['test'], {
        env: {
          APP_URL: await startBackend(3100, ['--files', pages]),
          CHROMIUM: chromium,
          RESULTS: join(results, 'journeys'),
        },
      }));
    const stats = readResults('journeys/journeys.json')?.stats;
    count.passed += stats?.expected ?? 0;
    count.failed += stats ? stats.unexpected + stats.flaky : 1;
    return isGood;
  },

  'phone-builds': () => run('node', ['scripts/phones.mjs']),
};

async function runJest(step, ...args) {
  const file = `${step}.json`;
  const isGood = await run('jest', [...args, '--json', `--outputFile=${join(results, file)}`]);
  const report = readResults(file);
  count.passed += report?.numPassedTests ?? 0;
  count.failed += report ? report.numFailedTests + report.numRuntimeErrorTestSuites : 1;
  return isGood;
}

const named = process.argv.slice(2);
const stranger = named.find((name) => !(name in steps));
if (stranger) stop(`There is no step "${stranger}". The steps are ${Object.keys(steps).join(', ')}.`);
const chosen = named.length ? named : ['types', 'lint', 'unit', 'phone-tests', 'journeys'];

await installPackages();
const chromium = chosen.includes('journeys') && findChromium();

// Everything a run writes lies in a folder of its own, so that two can go on at once.
const results = mkdtempSync(join(tmpdir(), 'carvesta-test-'));
const failures = [];
process.once('exit', () => {
  // The report of a failed journey names pictures that lie there.
  const rest = failures.includes('journeys') ? join(results, 'pages') : results;
  rmSync(rest, { recursive: true, force: true, maxRetries: 9 }); // browsers write on for a moment after Ctrl+C
});

function readResults(file) {
  try {
    return JSON.parse(readFileSync(join(results, file), 'utf8'));
  } catch {
    return undefined; // The step ended before it had any.
  }
}

for (const name of chosen) {
  console.log(`\n— ${name}`);
  if (!(await steps[name]())) failures.push(name);
}

if (failures.length) console.log(`\nFailed: ${failures.join(', ')}`);
console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exit(failures.length ? 1 : 0);
