// The application in the browser and the stand-in backend, on one address.
import { freePort, installPackages, start } from './setUp.mjs';

installPackages();

const bundlerPort = await freePort(Number(process.env.BUNDLER_PORT ?? 8081));
const port = await freePort(Number(process.env.PORT ?? 3000));

const bundler = start('expo', ['start', '--port', String(bundlerPort)], {
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1' },
});
const backend = start(
  'node',
  [
    '--watch-path=backend',
    'backend/main.ts',
    '--port',
    String(port),
    '--bundler',
    `http://localhost:${bundlerPort}`,
  ],
  { stdio: ['ignore', 'ignore', 'inherit'] },
);
for (const program of [bundler, backend]) program.once('exit', (code) => process.exit(code ?? 1));

console.log(`
  Velmora Carvesta   http://localhost:${port}
  Sign in with       +7 900 000 00 01   code 1234
  More accounts      backend/README.md

  Saved changes show at once. Ctrl+C ends it.
`);
