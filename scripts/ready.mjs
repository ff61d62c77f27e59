import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, lstatSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const cache = join(root, '.cache');

/** Ends the process with a message that says what to do. */
export function fail(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/** The environment for Expo's commands, without prompts, downloads and telemetry. */
export const quiet = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** The names of all settings, including those of the Android build only. */
export const settingNames = [
  ...readFileSync(join(root, '.env.example'), 'utf8').matchAll(/^(?:# )?([A-Z0-9_]+)=/gm),
].map(([, name]) => name);

/** Unsets the app's settings in an environment that it is added to. */
export const noSettings = Object.fromEntries(settingNames.map((name) => [name, undefined]));

export const withoutSettings = { ...quiet, ...noSettings };

/** Runs `work` unless it has already succeeded with the same stamp. */
export function onceFor(name, stamp, work) {
  const file = join(cache, `${name}.stamp`);
  if (existsSync(file) && readFileSync(file, 'utf8') === stamp) return;
  // If `work` fails, what it had made before may be gone.
  rmSync(file, { force: true });
  work();
  mkdirSync(cache, { recursive: true });
  writeFileSync(file, stamp);
}

/**
 * Whether `node_modules` contains the versions of the lock file. npm records in `.package-lock.json` what it has
 * installed.
 */
function installed() {
  const packagesOf = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  try {
    const there = packagesOf('node_modules/.package-lock.json');
    return Object.entries(packagesOf('package-lock.json')).every(
      ([path, { version, optional }]) => path === '' || optional || there[path]?.version === version,
    );
  } catch {
    return false;
  }
}

/** What ends a command: Ctrl+C, another program, and a terminal that is closed. */
const STOP_SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];

async function install() {
  if (installed()) return;
  console.log('Installing the packages …');
  // The machine's settings may leave packages out.
  const everything = ['dev', 'optional', 'peer'].map((kind) => `--include=${kind}`);
  const args = ['ci', ...everything, '--no-legacy-peer-deps', '--no-audit', '--no-fund'];
  const npm = spawn('npm', args, { cwd: root, stdio: 'inherit' });
  // Otherwise npm would go on for most of a minute to remove what it has installed, and disturb the next try.
  const stop = () => {
    npm.kill('SIGKILL');
    process.exit(1);
  };
  for (const signal of STOP_SIGNALS) process.on(signal, stop);
  const [status] = await once(npm, 'exit');
  for (const signal of STOP_SIGNALS) process.off(signal, stop);
  // npm 10 may report success although it has broken off.
  if (status !== 0 || !installed()) {
    fail('The packages could not be installed: see the lines above, then try again.');
  }
}

/** Checks the version of Node and installs the packages of the lock file. Every command needs both. */
export async function makeReady() {
  const { engines } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const oldest = engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
    fail(`This needs Node ${oldest} or newer, and this is ${process.versions.node}.`);
  }
  await install();
}

const onPath = (name) => {
  const { status, stdout } = spawnSync('sh', ['-c', 'command -v "$0"', name], { encoding: 'utf8' });
  return status === 0 ? stdout.trim() : undefined;
};

/**
 * Returns the browser for the journeys: the setting `CHROMIUM`, a browser on the PATH, or Debian's package, which is
 * installed if necessary.
 */
export function findChromium() {
  const found = () =>
    ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map(onPath).find(Boolean);
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return onPath(CHROMIUM) ?? fail(`The setting CHROMIUM names no program: ${CHROMIUM}`);
  if (!found() && process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium …');
    for (const args of [['update'], ['install', '-y', 'chromium']]) {
      spawnSync('apt-get', args, {
        stdio: 'ignore',
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
    }
  }
  return found() ?? fail('The journeys need a Chromium: install one, or name it in the setting CHROMIUM.');
}

const filesIn = (path) =>
  lstatSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesIn(join(path, name))) : [path];

/** Hashes all files that a build depends on. */
export function stampOfSources(paths) {
  const hash = createHash('sha256');
  for (const file of paths.flatMap((path) => filesIn(join(root, path)))) {
    // An editor's lock file may be a link to nothing.
    if (existsSync(file)) hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  return hash.digest('hex');
}
