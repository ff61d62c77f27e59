// Bundles the app for Android and looks into both bundles: the virtual device belongs to the preview only, and
// Android's libraries to Android only.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundle, previewFolder } from './build.mjs';
import { cache } from './ready.mjs';

const androidFolder = join(cache, 'android');

const FOREIGN = {
  android: [
    /^\/src\/platform\/virtualDevice\.ts$/,
    /^\/src\/.*\.web\.tsx?$/,
    /^\/preview\//,
    /\/react-native-web\//,
  ],
  web: [
    /\/react-native-mmkv\//,
    /\/react-native-onesignal\//,
    /\/@react-native-firebase\//,
    /\/@sentry\//,
    /\/@hot-updater\//,
    /\/react-native\/Libraries\//,
  ],
};

function sourcesOf(folder) {
  return readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.map'))
    .flatMap((file) => JSON.parse(readFileSync(join(folder, file), 'utf8')).sources ?? []);
}

bundle('android', androidFolder);
let wrong = 0;
for (const [target, folder] of [
  ['android', androidFolder],
  ['web', previewFolder],
]) {
  const sources = sourcesOf(folder);
  if (sources.length === 0) throw new Error(`The ${target} bundle names no sources.`);
  for (const source of sources.filter((source) => FOREIGN[target].some((foreign) => foreign.test(source)))) {
    console.error(`The ${target} bundle holds ${source}`);
    wrong += 1;
  }
}
process.exit(wrong === 0 ? 0 : 1);
