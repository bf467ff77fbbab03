// Runs on any Node from 20 on and without a single package: it brings what is missing.
import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join, resolve } from 'node:path';

export const root = resolve(import.meta.dirname, '..');
const bin = join(root, 'node_modules', '.bin');

export function stop(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

if (Number(process.versions.node.split('.')[0]) < 20)
  stop(`This project needs Node 20 or newer. Here is ${process.version}: see https://nodejs.org/download.`);

/** Installs the packages of the lock file, unless exactly they are there already. */
export function installPackages() {
  const wanted = readFileSync(join(root, 'package-lock.json'), 'utf8');
  const mark = join(root, 'node_modules', '.installed-lock');
  if (!existsSync(mark) || readFileSync(mark, 'utf8') !== wanted) {
    console.log('Installing packages, which takes a minute or two…');
    const { status } = spawnSync('npm', ['ci', '--loglevel=error', '--no-audit', '--no-fund'], {
      cwd: root,
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
    if (status !== 0)
      stop('The packages could not be installed. Is there a network? Then run the same command again.');
    writeFileSync(mark, wanted);
  }
  // The lock file brings a Node of its own, newer than the one that runs this.
  process.env.PATH = bin + delimiter + process.env.PATH;
  process.env.EXPO_NO_TELEMETRY = '1';
  process.env.EXPO_NO_DEPENDENCY_VALIDATION = '1';
}

/** The first port from `port` on that nobody listens to. */
export async function freePort(port) {
  const isFree = await new Promise((answer) => {
    const server = createServer();
    server.once('error', () => answer(false));
    server.listen(port, () => server.close(() => answer(true)));
  });
  return isFree ? port : freePort(port + 1);
}

/** Starts a program of the project; whatever happens, it ends with us. */
export function start(command, args, options = {}) {
  const child = spawn(command, args, { cwd: root, stdio: 'inherit', ...options });
  const end = () => child.kill();
  process.once('exit', end);
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(0));
  child.once('exit', () => process.off('exit', end));
  return child;
}

/** The browser that the journeys run in: the one named by CHROMIUM, one on the PATH, or Debian's, installed now. */
export function findChromium() {
  const names = [process.env.CHROMIUM, 'chromium', 'chromium-browser', 'google-chrome'].filter(Boolean);
  const find = () => {
    for (const name of names) {
      const { status, stdout } = spawnSync('sh', ['-c', 'command -v "$1"', 'sh', name], { encoding: 'utf8' });
      if (status === 0) return stdout.trim();
    }
    return undefined;
  };
  const found = find();
  if (found) return found;

  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium…');
    try {
      execFileSync('apt-get', ['update', '-q'], { stdio: 'ignore' });
      execFileSync('apt-get', ['install', '-qy', '--no-install-recommends', 'chromium'], { stdio: 'ignore' });
    } catch {
      // The message below says what to do.
    }
  }
  return (
    find() ??
    stop(
      'The journeys need Chromium. Install it ("apt install chromium") or name yours in CHROMIUM=/path/to/it.',
    )
  );
}

/** Waits until a server that was just started speaks. */
export async function answering(address) {
  for (let tries = 0; tries < 100; tries++) {
    if (await fetch(address).catch(() => undefined)) return;
    await new Promise((go) => setTimeout(go, 100));
  }
  stop(`Nothing answers at ${address}.`);
}
