// Runs without a single package: it brings what is missing.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
const bin = join(root, 'node_modules', '.bin');

export function stop(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

if (Number(process.versions.node.split('.')[0]) < 20)
  stop(`This project needs Node 20 or newer. Here is ${process.version}: see https://nodejs.org/download.`);

// Whatever was started ends with us: see `start`.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));

/** Whether the packages of the lock file are there. npm keeps a list of what it has installed, for us or by hand. */
function hasPackages() {
  const list = join(root, 'node_modules', '.package-lock.json');
  if (!existsSync(list)) return false;
  const [wanted, present] = [join(root, 'package-lock.json'), list].map(
    (file) => JSON.parse(readFileSync(file, 'utf8')).packages,
  );
  // Some are for other systems, and the first entry is the project itself.
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      !path || (present[path] ? present[path].version === version : optional),
  );
}

/** Installs the packages of the lock file, unless they are there already. */
export async function installPackages() {
  if (!hasPackages()) {
    console.log('Installing packages, which takes a minute or two…');
    const command = 'ci --prefer-offline --loglevel=error --no-audit --no-fund';
    const npm = start('npm', command.split(' '), {
      stdio: ['ignore', 'inherit', 'pipe'],
      shell: process.platform === 'win32',
      killSignal: 'SIGKILL', // it is deaf to the others while it installs
    });
    let complaint = '';
    npm.stderr.on('data', (text) => (complaint += text));
    const [status] = await once(npm, 'close');
    if (status !== 0) {
      const reason = complaint.trim().split('\n').slice(0, 8).join('\n');
      stop(`The packages could not be installed. This is what npm says:\n\n${reason}`);
    }
  }
  // The lock file brings a Node of its own, newer than the one that runs this.
  process.env.PATH = bin + delimiter + process.env.PATH;
  process.env.EXPO_NO_TELEMETRY = '1';
  process.env.EXPO_NO_DEPENDENCY_VALIDATION = '1';
}

/** Starts a program of the project; whatever happens, it ends with us. */
export function start(command, args, options = {}) {
  const child = spawn(command, args, { cwd: root, stdio: 'inherit', ...options });
  const end = () => child.kill(options.killSignal);
  process.once('exit', end);
  child.once('exit', () => process.off('exit', end));
  return child;
}

/** Runs a program of the project to its end and tells whether it was content. */
export async function run(command, args, { env, ...options } = {}) {
  const [code] = await once(start(command, args, { ...options, env: { ...process.env, ...env } }), 'exit');
  return code === 0;
}

/** Browsers keep to the stand-in backend, whichever one the file `.env` names for phones. */
const { EXPO_PUBLIC_API_URL = '' } = process.env;
export const forBrowsers = { EXPO_PUBLIC_API_URL };

/** Writes the application as files; speaks only when that fails. */
export const exportPages = (folder, env) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { CI: '1', EXPO_PUBLIC_PHONE_CONTROL: '1', ...forBrowsers, ...env },
  });

/** Starts the stand-in backend on the first free port from `port` on, and gives its address. */
export function startBackend(port, args, nodeOptions = []) {
  const backend = start('node', [...nodeOptions, 'backend/main.ts', '--port', String(port), ...args], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  backend.once('exit', () => stop('The stand-in backend has ended.'));
  return new Promise((tell) =>
    backend.stdout.on('data', (text) => {
      const [address] = /http:\S+/.exec(text) ?? [];
      if (address) tell(address);
    }),
  );
}

const findProgram = (name) =>
  spawnSync('sh', ['-c', 'command -v "$1"', 'sh', name], { encoding: 'utf8' }).stdout.trim();

/** The browser that the journeys run in: the one named by CHROMIUM, one on the PATH, or Debian's, installed now. */
export function findChromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return findProgram(CHROMIUM) || stop(`CHROMIUM names no program: ${CHROMIUM}`);

  const find = () => ['chromium', 'chromium-browser', 'google-chrome'].map(findProgram).find(Boolean);
  const found = find();
  if (found) return found;

  if (process.getuid?.() === 0 && findProgram('apt-get')) {
    console.log('Installing Chromium…');
    spawnSync('apt-get', ['update', '-q']);
    spawnSync('apt-get', ['install', '-qy', '--no-install-recommends', 'chromium']);
  }
  return (
    find() ??
    stop(
      'Chromium is missing. Install it ("sudo apt install chromium"), or name yours: CHROMIUM=/path/to/it.',
    )
  );
}
