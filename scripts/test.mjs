// Types, lint, unit tests, journeys. `npm test -- types lint unit journeys` runs only the steps named.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { answering, findChromium, freePort, installPackages, root, start } from './setUp.mjs';

installPackages();

// Everything a run writes lies in a folder of its own, so that two can go on at once.
const results = mkdtempSync(join(tmpdir(), 'carvesta-test-'));
process.once('exit', () => rmSync(results, { recursive: true, force: true }));

const only = process.argv.slice(2);
const failures = [];
const count = { passed: 0, failed: 0 };

function run(command, args, env = {}) {
  return (
    spawnSync(command, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } }).status === 0
  );
}

async function step(name, work) {
  if (only.length && !only.includes(name)) return;
  console.log(`\n— ${name}`);
  if (!(await work())) failures.push(name);
}

function readResults(file) {
  try {
    return JSON.parse(readFileSync(join(results, file), 'utf8'));
  } catch {
    return undefined; // The step ended before it had any.
  }
}

await step('types', () => run('tsc', ['-p', 'tsconfig.json']) && run('tsc', ['-p', 'tsconfig.web.json']));

await step('lint', () => run('oxlint', []) && run('oxfmt', ['--check']));

await step('unit', () => {
  const isGood = run('jest', ['--json', `--outputFile=${join(results, 'unit.json')}`]);
  const report = readResults('unit.json');
  count.passed += report?.numPassedTests ?? 0;
  count.failed += report ? report.numFailedTests + report.numRuntimeErrorTestSuites : 1;
  return isGood;
});

await step('journeys', async () => {
  const CHROMIUM = findChromium();
  const pages = join(results, 'pages');
  if (
    !run('expo', ['export', '--platform', 'web', '--output-dir', pages], {
      CI: '1',
      EXPO_PUBLIC_PHONE_CONTROL: '1',
    })
  )
    return false;

  const port = await freePort(3100 + Math.floor(Math.random() * 900));
  const address = `http://localhost:${port}`;
  const backend = start('node', ['backend/main.ts', '--port', String(port), '--files', pages], {
    stdio: 'inherit',
  });
  await answering(address);
  const isGood = run('playwright', ['test'], {
    APP_URL: address,
    CHROMIUM,
    RESULTS: join(results, 'journeys'),
  });
  backend.kill();

  const stats = readResults('journeys/journeys.json')?.stats;
  count.passed += stats?.expected ?? 0;
  count.failed += stats ? stats.unexpected + stats.flaky : 1;
  return isGood;
});

if (failures.length) console.error(`\nFailed: ${failures.join(', ')}`);
console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exitCode = failures.length ? 1 : 0;
