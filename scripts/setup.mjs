import { spawn, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { createServer } from 'node:net';
import { delimiter, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = resolve(fileURLToPath(import.meta.url), '../..');
export const onWindows = process.platform === 'win32';

/** What every tool is run with: the project's own commands on the path, and no word to outside services. */
export const environment = {
  ...process.env,
  PATH: [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

/** Starts a command of the project, the same way on every system. */
export function start(command, args, options = {}) {
  return spawn(command, args, { cwd: root, env: environment, shell: onWindows, ...options });
}

/**
 * A test runner that is killed can't end the server that it has started, but its pipe to the server closes. The server
 * then goes with all that it has started itself: Playwright puts them into a group of their own.
 */
export function endWithTests() {
  if (process.env.SERVES_TESTS) process.stdin.on('end', () => process.kill(0, 'SIGKILL')).resume();
}

/** The npm that runs this, through a shell or without; on macOS always without. */
function findNpm() {
  try {
    const [, name, parent] = /\((.*)\) \S (\d+)/.exec(readFileSync(`/proc/${process.ppid}/stat`, 'utf8'));
    return name.startsWith('npm') ? process.ppid : Number(parent);
  } catch {
    return process.ppid;
  }
}

/** An npm that is killed takes nobody along, and a server that is left over holds its port and its memory. */
export function endWithNpm() {
  if (process.env.npm_lifecycle_event !== 'start') return;
  const npm = findNpm();
  setInterval(() => findNpm() === npm || process.exit(), 1000).unref();
}

/** Says only what went wrong. */
function install(command, ...args) {
  const options = { cwd: root, env: environment, shell: onWindows, stdio: ['ignore', 'ignore', 'inherit'] };
  return spawnSync(command, args, options).status === 0;
}

export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

function packagesAreInstalled() {
  try {
    const read = (path) => JSON.parse(readFileSync(join(root, path), 'utf8')).packages;
    const installed = read('node_modules/.package-lock.json');
    return Object.entries(read('package-lock.json')).every(
      ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
    );
  } catch {
    return false;
  }
}

export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(
      `KOVANI needs Node.js 20.19 or later; this is ${process.versions.node}. Get it at https://nodejs.org`,
    );
  }
  if (packagesAreInstalled()) return;
  console.log('Installing the packages (once, a minute or so) …');
  if (!install('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error')) {
    stop('The packages could not be installed. npm says why above; without internet this cannot work.');
  }
}

const onPath = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, onWindows ? `${name}.exe` : name))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });

/** The machine's own Chromium, or undefined: then Playwright looks for the one it has downloaded. */
export function findChromium() {
  return (
    process.env.CHROMIUM_PATH ||
    ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
      .map(onPath)
      .find((file) => file !== undefined)
  );
}

const hasChromium = () =>
  existsSync(findChromium() ?? createRequire(import.meta.url)('@playwright/test').chromium.executablePath());

function installFromSystem(name) {
  if (process.getuid?.() !== 0 || !onPath('apt-get')) return;
  install('apt-get', '-qq', 'update');
  install('apt-get', '-qq', '--yes', '--no-install-recommends', 'install', name);
}

export function installChromium() {
  if (hasChromium()) return;
  if (process.env.CHROMIUM_PATH) stop(`CHROMIUM_PATH names no file: ${process.env.CHROMIUM_PATH}`);
  console.log('Installing Chromium for the browser tests (once) …');
  installFromSystem('chromium');
  if (!hasChromium()) install('playwright', 'install', 'chromium');
  if (!hasChromium()) {
    stop('Chromium could not be installed. Install Chromium or Chrome by hand, or name it in CHROMIUM_PATH.');
  }
}

/** The machine's own Firefox, which Playwright drives as it is. */
export const findFirefox = () =>
  process.env.FIREFOX_PATH || ['firefox-esr', 'firefox'].map(onPath).find((file) => file !== undefined);

export function installFirefox() {
  if (findFirefox()) return;
  console.log('Installing Firefox for the browser tests (once) …');
  installFromSystem('firefox-esr');
  if (!findFirefox()) {
    stop('Firefox could not be installed. Install it by hand, or name it in FIREFOX_PATH.');
  }
}

/** The first port from this one on that nobody listens on. */
export function freePort(port) {
  return new Promise((found) => {
    const probe = createServer()
      .once('error', () => found(freePort(port + 1)))
      .once('listening', () => probe.close(() => found(port)))
      .listen(port);
  });
}
