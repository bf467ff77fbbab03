// The application in the browser and the stand-in backend, on one address.
import { once } from 'node:events';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';

import { forBrowsers, installPackages, start, startBackend, stop } from './setUp.mjs';

const { PORT = '3000' } = process.env;
if (!(PORT > 0 && PORT < 65536)) stop(`PORT is to be a number up to 65535, not "${PORT}".`);

await installPackages();
console.log('\nBuilding the application, which takes longest the first time…');

/** One that nobody listens to. */
async function choosePort() {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address();
  server.close();
  return port;
}

const bundlerPort = await choosePort();
const bundlerAddress = `http://localhost:${bundlerPort}`;
const bundler = start('expo', ['start', '--port', String(bundlerPort)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  // All code in one file: in others of their own the bundler would repeat for every screen what it shares with the rest.
  env: { ...process.env, ...forBrowsers, BROWSER: 'none', EXPO_OFFLINE: '1', EXPO_NO_METRO_LAZY: '1' },
});
bundler.once('exit', () => process.exit(1));

// The bundler repeats every word of the application. Only what went wrong is of use here.
let isFault = false;
createInterface({ input: bundler.stdout }).on('line', (line) => {
  if (/^\w* +ERROR |^\w+ Bundling failed/.test(line)) isFault = true;
  else if (/^(\w* +[A-Z]+ |\w+ Bundled| +at )/.test(line)) isFault = false;
  if (isFault) console.error(line);
});

async function readFirstPage() {
  for (;;) {
    const page = await fetch(bundlerAddress).catch(() => undefined);
    if (page) return page.text();
    await new Promise((go) => setTimeout(go, 100));
  }
}

const address = await startBackend(PORT, ['--bundler', bundlerAddress], ['--watch-path=backend']);
// Whoever opens the address would look at a white page while this goes on.
const [, script] = /<script src="([^"]+)/.exec(await readFirstPage()) ?? [];
await fetch(new URL(script, bundlerAddress));

console.log(`
  Velmora Carvesta   ${address}
  Sign in with       +7 900 000 00 01   code 1234
  More accounts      backend/README.md

  Saved changes show at once. Ctrl+C ends it.
`);
