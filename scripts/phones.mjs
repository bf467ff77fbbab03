// Generates the native projects and compiles both bundles to bytecode: what can be checked without a phone's toolchain.
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { installPackages, root, run, stop } from './setUp.mjs';

// Has to come first: it puts `node_modules/.bin` on the PATH, where `run` finds `expo`.
await installPackages();

/**
 * Splits `command` at every space, so no argument may contain one. A failure ends the whole script
 * with code 1, and later steps never run.
 */
async function make(what, command) {
  console.log(`\n${what}`);
  const isGood = await run('expo', command.split(' '), { env: { CI: '1' } });
  if (!isGood) stop(`${what}: failed. The lines above say why.`);
}

await make('Native projects', 'prebuild --clean --no-install');
await make('Bundles', 'export --platform android --platform ios --output-dir dist/phones');

for (const system of ['android', 'ios']) {
  const folder = join(root, 'dist/phones/_expo/static/js', system);
  // Found by its ending, since the rest of the name varies; a missing folder gives false.
  const bundle = existsSync(folder) && readdirSync(folder).find((name) => name.endsWith('.hbc'));
  if (!bundle || !existsSync(join(root, system))) stop(`No bytecode for ${system}.`);
  console.log(`${system}: ${(statSync(join(folder, bundle)).size / 1e6).toFixed(1)} MB of bytecode`);
}
