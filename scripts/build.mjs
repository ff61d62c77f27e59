import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { cache, fail, onceFor, quiet, root, stampOfSources, withoutSettings } from './ready.mjs';

export const previewFolder = join(cache, 'preview');

const SOURCES = [
  'src',
  'preview/gallery',
  'preview/EmptyScreen.tsx',
  'index.ts',
  'index.web.ts',
  'package-lock.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
];

/**
 * Bundles the app for one target, with source maps beside the bundles. No settings are built in: the preview gets them
 * from its server.
 */
export function bundle(platform, folder) {
  const { status, stdout, stderr } = spawnSync(
    'npx',
    ['expo', 'export', '--platform', platform, '--output-dir', folder, '--source-maps'],
    {
      cwd: root,
      env: withoutSettings,
      encoding: 'utf8',
    },
  );
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
}

/**
 * Writes the native project into the folder's `android/`. The old project is deleted first, so that nothing of a
 * removed setting remains.
 */
export function writeAndroidProject(folder, env = quiet) {
  rmSync(join(folder, 'android'), { recursive: true, force: true });
  const { status, stdout, stderr } = spawnSync(
    'npx',
    ['expo', 'prebuild', '--platform', 'android', '--no-install'],
    { cwd: folder, env, encoding: 'utf8' },
  );
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
}

/** Builds the preview unless the sources have not changed since the last build. */
export function buildPreview() {
  onceFor('preview', stampOfSources(SOURCES), () => {
    console.log('Building the preview …');
    try {
      bundle('web', previewFolder);
    } catch (error) {
      fail(`The preview could not be built:\n${error.message}`);
    }
  });
}
