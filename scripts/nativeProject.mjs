// Writes the native project from what a commit would hold, with all settings and then without any, and reads
// what has come of it. Nothing is compiled.
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { writeAndroidProject } from './build.mjs';
import { filesIn, quiet, root } from './ready.mjs';

const SOURCES = [
  '.env.example',
  'app.config.ts',
  'firebase.json',
  'package.json',
  'modules',
  'plugins',
  'src/assets',
];
const PERMISSIONS = ['INTERNET', 'CAMERA', 'RECORD_AUDIO', 'REQUEST_INSTALL_PACKAGES'];
/** Without any one of these the call service lets a call die in the background, or cannot ring. */
const CALL_PERMISSIONS = [
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_CAMERA',
  'FOREGROUND_SERVICE_MICROPHONE',
  'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
  'POST_NOTIFICATIONS',
  'MODIFY_AUDIO_SETTINGS',
];
const SECRET = 'opens-the-key-store';

/** Every setting of the example gets a value: an address, unless it must have another form. */
const VALUES = {
  ENV: 'prod',
  UNIVERSAL_LINK_ORIGINS: 'https://my.brimora.example',
  GOOGLE_SERVICES_FILE: './google-services.json',
  UPDATE_PUBLIC_KEY: 'the-update-key',
  APP_VERSION: '2.3.4',
  APP_VERSION_CODE: '56',
  ANDROID_KEYSTORE_PASSWORD: SECRET,
  ANDROID_KEY_PASSWORD: SECRET,
};

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const GRADLE = 'android/app/build.gradle';

/** A file, and what it holds in every build. */
const ALWAYS = [
  ...PERMISSIONS.map((name) => [MANIFEST, `<uses-permission android:name="android.permission.${name}"/>`]),
  [MANIFEST, 'android:allowBackup="false"'],
  [MANIFEST, 'android:supportsRtl="true"'],
  [MANIFEST, 'android:scheme="brimora"'],
  [MANIFEST, 'android:scheme="whatsapp"'],
  ['android/gradle.properties', '@notifee/react-native/android/libs'],
  [GRADLE, 'A release is signed with a key of your own'],
  ['android/gradle.properties', 'maven.sumsub.com'],
  ['android/gradle.properties', 'maven.regulaforensics.com'],
  ['android/gradle.properties', 'onesignal.disableLocation=true'],
  ['android/app/src/main/java/com/brimora/app/MainActivity.kt', 'String = "BrimoraApp"'],
];

/** What it holds with the settings, and must not hold without them. */
const BY_SETTINGS = [
  ...CALL_PERMISSIONS.map((name) => [
    MANIFEST,
    `<uses-permission android:name="android.permission.${name}"/>`,
  ]),
  [MANIFEST, 'android:name="app.notifee.core.ForegroundService"'],
  [MANIFEST, 'android:foregroundServiceType="mediaPlayback|camera|microphone|shortService"'],
  [MANIFEST, 'android:host="my.brimora.example"'],
  [MANIFEST, 'android:value="the-update-key"'],
  [GRADLE, 'com.google.gms.google-services'],
  [GRADLE, 'versionName "2.3.4"'],
  [GRADLE, 'versionCode 56'],
];

const folder = mkdtempSync(join(tmpdir(), 'brimora-'));
const read = (file) => readFileSync(join(folder, file), 'utf8');
const expo = (env, ...args) => execFileSync('npx', args, { cwd: folder, env, encoding: 'utf8' });

/** Autolinking passes over a module without sources and says nothing. */
function* faultsOfModules(env) {
  const { modules } = JSON.parse(expo(env, 'expo-modules-autolinking', 'resolve', '-p', 'android', '--json'));
  const linked = modules.flatMap(({ projects = [] }) =>
    projects.flatMap(({ modules, sourceDir }) => modules.map(({ classifier }) => [classifier, sourceDir])),
  );
  for (const name of readdirSync(join(root, 'modules'))) {
    for (const wanted of JSON.parse(read(`modules/${name}/expo-module.config.json`)).android.modules) {
      const sources = linked.find(([classifier]) => classifier === wanted)?.[1];
      const file = sources && join(sources, 'src/main/java', `${wanted.replaceAll('.', '/')}.kt`);
      const [, home, own] = /(.*)\.(\w+)$/.exec(wanted);
      const declared = new RegExp(`^package ${home}$.*^class ${own} : Module\\(\\)`, 'ms');
      if (!sources) yield `autolinking does not find ${wanted}`;
      else if (!existsSync(file) || !declared.test(readFileSync(file, 'utf8')))
        yield `${wanted} has no source`;
    }
  }
}

function* faultsOfProject(env, hasSettings) {
  writeAndroidProject(folder, env);
  for (const [file, text] of hasSettings ? [...ALWAYS, ...BY_SETTINGS] : ALWAYS) {
    if (!read(file).includes(text)) yield `${file} lacks ${text}`;
  }
  for (const [file, text] of hasSettings ? [] : BY_SETTINGS) {
    if (read(file).includes(text)) yield `${file} holds ${text}`;
  }
  if (/release \{[^}]*signingConfigs\.debug/.test(read(GRADLE)))
    yield 'a release is signed with the debug key';
  if (read('android/app/src/main/java/com/brimora/app/MainActivity.kt').includes('setupCallActivity'))
    yield 'the app shows above the lock screen';
  // The public configuration travels in the package.
  const written = [
    read(GRADLE),
    read('android/gradle.properties'),
    expo(env, 'expo', 'config', '--type', 'public', '--json'),
  ];
  if (written.some((text) => text.includes(SECRET))) yield "the key store's password is written down";
}

try {
  for (const file of filesIn(SOURCES)) cpSync(join(root, file), join(folder, file));
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, VALUES.GOOGLE_SERVICES_FILE), '{}');

  const names = [...read('.env.example').matchAll(/^(?:# )?([A-Z0-9_]+)=/gm)].map(([, name]) => name);
  const given = (value) => ({ ...quiet, ...Object.fromEntries(names.map((name) => [name, value(name)])) });
  const none = given(() => undefined);
  const all = given((name) => VALUES[name] ?? 'https://outside.example');
  const faults = [
    ...faultsOfModules(none),
    ...[...faultsOfProject(all, true)].map((fault) => `With all settings: ${fault}`),
    ...[...faultsOfProject(none, false)].map((fault) => `Without settings: ${fault}`),
  ];
  if (read('package.json') !== readFileSync(join(root, 'package.json'), 'utf8')) {
    faults.push('Writing the project changes package.json');
  }
  for (const fault of faults) console.error(fault);
  process.exitCode = faults.length === 0 ? 0 : 1;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
