import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const cache = join(root, '.cache');

const NODE = [20, 19];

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

function install() {
  if (installed()) return;
  console.log('Installing the packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { cwd: root, stdio: 'inherit' });
  if (status !== 0) fail('The packages could not be installed: see the lines above, then try again.');
}

/** Checks the version of Node and installs the packages of the lock file. Every command needs both. */
export function makeReady() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < NODE[0] || (major === NODE[0] && minor < NODE[1])) {
    fail(`This needs Node ${NODE.join('.')} or newer, and this is ${process.versions.node}.`);
  }
  install();
}

const onPath = (name) => {
  const { status, stdout } = spawnSync('which', [name], { encoding: 'utf8' });
  return status === 0 ? stdout.trim() : undefined;
};

/**
 * Returns the browser for the journeys: the setting `CHROMIUM`, a browser on the PATH, or Debian's package, which is
 * installed if necessary.
 */
export function findChromium() {
  const found = () =>
    ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map(onPath).find(Boolean);
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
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

/** The files that a commit would contain, without those that git ignores. */
export function filesIn(folders) {
  return execFileSync('git', ['ls-files', '--cached', '--others', '--exclude-standard', '--', ...folders], {
    cwd: root,
    encoding: 'utf8',
    maxBuffer: 1 << 26,
  })
    .split('\n')
    .filter((file) => file && existsSync(join(root, file)));
}

/** Hashes all files that a build depends on. */
export function stampOfSources(folders) {
  const hash = createHash('sha256');
  for (const file of filesIn(folders)) hash.update(file).update(readFileSync(join(root, file)));
  return hash.digest('hex');
}
