// Bundles the app for Android and checks the bundles of both targets: only the preview may contain the virtual
// device, and only the Android bundle may contain Android's libraries.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { bundle, previewFolder } from './build.mjs';
import { cache } from './ready.mjs';

const androidFolder = join(cache, 'android');

const MOST_BYTES = 10.5e6;

const ANDROID_ONLY = [
  '@hot-updater',
  '@notifee',
  '@react-native-community/netinfo',
  '@react-native-documents',
  '@react-native-firebase',
  '@regulaforensics',
  '@sentry',
  '@simform_solutions',
  '@stream-io',
  '@sumsub',
  'expo-keep-awake',
  'react-native/Libraries',
  'react-native-document-scanner-plugin',
  'react-native-mmkv',
  'react-native-onesignal',
  'react-native-pdf-renderer',
  'react-native-webview',
];

/** Large modules that the app never uses. */
const DEAD_WEIGHT = [
  /^\/src\/i18n\/locales\/(?!en\/)/,
  /\/zod\/v4\/locales\/(?!en\.js)/,
  /\/@sentry\/(replay|feedback|conventions)/,
  /\/@sentry\/.*\/(openai|mcp-server|reactrouter-compat-utils)\//,
  /\/zod\/v4\/core\/compile\.js$/,
  /gifted-charts.*\/PieChart\//,
  /\/rxjs\/dist\/cjs\//,
];

const FOREIGN = {
  android: [
    ...DEAD_WEIGHT,
    /^\/src\/platform\/virtualDevice\.ts$/,
    /^\/src\/.*\.web\.tsx?$/,
    /^\/preview\//,
    /\/react-native-web\//,
  ],
  web: [...DEAD_WEIGHT, ...ANDROID_ONLY.map((name) => new RegExp(`/node_modules/${name}/`))],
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

const bytes = readdirSync(androidFolder, { recursive: true })
  .filter((file) => file.endsWith('.hbc'))
  .reduce((sum, file) => sum + statSync(join(androidFolder, file)).size, 0);
console.log(`The Android bytecode is ${(bytes / 1e6).toFixed(2)} MB, of ${MOST_BYTES / 1e6} MB allowed.`);
if (bytes === 0 || bytes > MOST_BYTES) wrong += 1;
process.exit(wrong === 0 ? 0 : 1);
