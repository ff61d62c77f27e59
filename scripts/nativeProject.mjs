// Writes the native project in a folder of its own, first with all settings and then without any, and checks the
// result. Nothing is compiled.
import { execFileSync, spawnSync } from 'node:child_process';
import { generateKeyPairSync } from 'node:crypto';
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
import typescript from 'typescript';
import { writeAndroidProject } from './build.mjs';
import { quiet, root, settingNames, withoutSettings } from './ready.mjs';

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
/** If one of these is missing, the call SDK cannot ring or ends a call in the background. */
const CALL_PERMISSIONS = [
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_CAMERA',
  'FOREGROUND_SERVICE_MICROPHONE',
  'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
  'POST_NOTIFICATIONS',
  'MODIFY_AUDIO_SETTINGS',
  'BLUETOOTH_CONNECT',
];
const SECRET = 'opens-the-key-store';

const UPDATE_PUBLIC_KEY = generateKeyPairSync('rsa', { modulusLength: 2048 })
  .publicKey.export({ type: 'spki', format: 'pem' })
  .trim();

/** Values for the settings that need a certain form. All others in `.env.example` get an address. */
const VALUES = {
  ENV: 'prod',
  BACKENDS: 'dev=https://dev.brimora.example,test1=https://test1.brimora.example/',
  UNIVERSAL_LINK_ORIGINS: 'https://My.brimora.example/, https://eu.brimora.example',
  CRASH_REPORT_DSN: 'https://4f1e@reports.example/12',
  ONESIGNAL_ID: '8c5b1a0e-3f0b-4c39-9a52-2b1f0f6f7d11',
  LIVENESS_LICENSE: Buffer.alloc(100).toString('base64'),
  WEB_TERMINALS: 'Brimora-Live=https://terminal.example,Brimora_Demo=https://demo.example/mt5',
  METATRADER_4_STORE_URL: 'market://details?id=net.metaquotes.metatrader4',
  PAYMENT_SLOW_HOSTS: 'bank.example, pay.example',
  CONTACT_EMAIL: 'support@brimora.example',
  VIDEO_HOST: 'videos.example',
  VIDEO_SHORT_HOST: 'v.example',
  GOOGLE_SERVICES_FILE: './google-services.json',
  UPDATE_PUBLIC_KEY,
  APP_VERSION: '2.3.4',
  APP_VERSION_CODE: '56',
  ANDROID_KEYSTORE_PASSWORD: SECRET,
  ANDROID_KEY_PASSWORD: SECRET,
};

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const GRADLE = 'android/app/build.gradle';
const PROPERTIES = 'android/gradle.properties';
const REPOSITORIES = 'android/build.gradle';

/** Texts that every build must contain, as [file, text]. */
const ALWAYS = [
  ...PERMISSIONS.map((name) => [MANIFEST, `<uses-permission android:name="android.permission.${name}"/>`]),
  [MANIFEST, 'android:allowBackup="false"'],
  [MANIFEST, 'android:supportsRtl="true"'],
  [MANIFEST, 'android:scheme="brimora"'],
  [MANIFEST, 'android:scheme="whatsapp"'],
  // Otherwise phone and mail links in the support chat do nothing.
  [MANIFEST, 'android:scheme="tel"'],
  [MANIFEST, 'android:scheme="mailto"'],
  // Without this attribute, any app can accept a call for the user.
  [
    MANIFEST,
    '"app.notifee.core.NotificationReceiverActivity" android:exported="false" tools:replace="android:exported"',
  ],
  // Without this line, any app can make ours open any address.
  [MANIFEST, '"com.onesignal.NotificationOpenedActivityHMS" tools:node="remove"'],
  // Without this line, androidx.work is started twice, and the app ends.
  [MANIFEST, '"androidx.work.WorkManagerInitializer" tools:node="remove"'],
  // Without this value, the link of a push message is opened twice.
  [MANIFEST, 'android:name="com.onesignal.suppressLaunchURLs" android:value="true"'],
  [GRADLE, 'A release is signed with a key of your own'],
  // Without this line, the selfie never starts.
  [GRADLE, "noCompress.addAll(['Regula/faceSdkResource.dat'])"],
  [REPOSITORIES, "'com.sumsub': uri('https://maven.sumsub.com/"],
  [REPOSITORIES, "'com.regula': uri('https://maven.regulaforensics.com/"],
  [REPOSITORIES, `'app.notifee': uri("$rootDir/../node_modules/@notifee/react-native/android/libs"`],
  [PROPERTIES, 'org.gradle.jvmargs=-Xmx4g -XX:MaxMetaspaceSize=1536m'],
  [PROPERTIES, 'android.packagingOptions.excludes=META-INF/versions/9/OSGI-INF/MANIFEST.MF'],
  [PROPERTIES, 'onesignal.disableLocation=true'],
  [PROPERTIES, 'reactNativeArchitectures=armeabi-v7a,arm64-v8a\n'],
  ['android/app/src/main/res/drawable/ic_stat_onesignal_default.xml', '<vector'],
  // Without this item, Vietnamese titles lose their last word.
  ['android/app/src/main/res/values/styles.xml', '<item name="android:useBoundsForWidth"'],
  ['android/app/src/main/java/com/brimora/app/MainActivity.kt', 'String = "BrimoraApp"'],
  // Without this event, a call ends when Android replaces the activity.
  ['android/app/src/main/java/com/brimora/app/MainActivity.kt', '"appStateDidChange"'],
  // Without this call, a link is lost if the system has ended the app.
  ['android/app/src/main/java/com/brimora/app/MainActivity.kt', 'setIntent(intent)'],
  // Without this package, every page in a web view gets the camera.
  [
    'android/app/src/main/java/com/brimora/app/MainApplication.kt',
    'add(com.brimora.pages.OwnWebViewPackage())',
  ],
  // This call runs the code of modules that has to run before the first script.
  ['android/app/src/main/java/com/brimora/app/MainApplication.kt', 'Dispatcher.onApplicationCreate(this)'],
];

/**
 * Texts that a build with all settings must contain and a build without settings must not contain, as [file, text].
 */
const BY_SETTINGS = [
  ...CALL_PERMISSIONS.map((name) => [
    MANIFEST,
    `<uses-permission android:name="android.permission.${name}"/>`,
  ]),
  [MANIFEST, 'android:name="app.notifee.core.ForegroundService"'],
  [MANIFEST, 'android:foregroundServiceType="mediaPlayback|camera|microphone|shortService"'],
  [MANIFEST, 'android:host="my.brimora.example"'],
  [MANIFEST, UPDATE_PUBLIC_KEY.split('\n')[1]],
  // Without this value, a new package with the same version name runs the bundle of the old one.
  [MANIFEST, 'android:name="com.hotupdater.FINGERPRINT_HASH" android:value="56"'],
  [GRADLE, 'com.google.gms.google-services'],
  [GRADLE, 'versionName "2.3.4"'],
  [GRADLE, 'versionCode 56'],
];

/** Pages of the web area that the app cannot show. */
const WEB_PAGES = [
  '',
  'contests-archive',
  'documents/terms.pdf',
  'embed/register/block/7',
  'guest/ct-strategies/7',
  'guest/recovery-password/7',
  'guest/sign-up',
  'partnership/summary',
  'payment-processing/more',
  'payments/history',
  'promotions/7',
];

const folder = mkdtempSync(join(tmpdir(), 'brimora-'));
const read = (file) => readFileSync(join(folder, file), 'utf8');
const expo = (env, ...args) => execFileSync('npx', args, { cwd: folder, env, encoding: 'utf8' });

/** Checks the module that keeps a payment from being made twice when its connection dies. */
function* faultsOfSending(packages) {
  const name = 'com.brimora.sending.SendOncePackage';
  const [, header] = /OWN_HEADER = "(.+)"/.exec(
    read(`modules/send-once/android/src/main/java/${name.replaceAll('.', '/')}.kt`),
  );
  if (!packages.includes(name)) yield `autolinking does not find ${name}`;
  if (!readFileSync(join(root, 'src/core/http/customInstance.ts'), 'utf8').includes(`'${header}'`))
    yield `requests to the backend no longer have the header ${header}`;
  // React Native has only one custom client builder and one client factory, and the last call sets it.
  const call = 'NetworkingModule.setCustomClientBuilder\\|OkHttpClientProvider.setOkHttpClientFactory';
  const search = ['-rl', '--include=*.kt', '--include=*.java', '--exclude-dir=example', call, 'node_modules'];
  const { stdout } = spawnSync('grep', search, { cwd: root, encoding: 'utf8' });
  for (const file of stdout.split('\n').filter(Boolean)) yield `${file} replaces ${name}`;
}

/** Our `WebChromeClient` wraps the library's, and calls that ours does not forward are silently lost. */
function* faultsOfWebView() {
  const library = 'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview';
  const overridden = (text) =>
    [...text.matchAll(/^ {4}@Override\s+public \w+ (\w+)|override fun (\w+)/gm)].map(
      ([, java, kotlin]) => java ?? kotlin,
    );
  const ours = overridden(
    read('modules/web-pages/android/src/main/java/com/brimora/pages/OwnWebViewPackage.kt'),
  );
  const theirs = ['RNCWebChromeClient.java', 'RNCWebViewManagerImpl.kt'].flatMap((file) =>
    overridden(read(`${library}/${file}`)),
  );
  for (const name of theirs) {
    if (!ours.includes(name) && !name.startsWith('onHost')) yield `the web view's own client lacks ${name}`;
  }
}

/** Autolinking silently skips a module without sources. */
function* faultsOfModules(env) {
  const { modules } = JSON.parse(expo(env, 'expo-modules-autolinking', 'resolve', '-p', 'android', '--json'));
  yield* faultsOfSending(
    modules.flatMap(({ projects = [] }) => projects.flatMap(({ packages }) => packages)),
  );
  const linked = modules.flatMap(({ projects = [] }) =>
    projects.flatMap(({ modules, sourceDir }) => modules.map(({ classifier }) => [classifier, sourceDir])),
  );
  // macOS adds `.DS_Store`.
  for (const name of readdirSync(join(root, 'modules')).filter((name) => !name.startsWith('.'))) {
    if (!modules.some(({ packageName }) => packageName === name)) yield `autolinking does not find ${name}`;
    const { android } = JSON.parse(read(`modules/${name}/expo-module.config.json`));
    for (const wanted of android?.modules ?? []) {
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

/**
 * Links that the app follows must open the app. Pages that the app opens in the browser must not lead back to the
 * app.
 */
async function faultsOfLinks() {
  const source = readFileSync(join(root, 'src/core/links/deeplinkPaths.ts'), 'utf8');
  const script = typescript.transpile(source, { module: typescript.ModuleKind.ESNext });
  const { DeeplinkPaths } = await import(`data:text/javascript,${encodeURIComponent(script)}`);
  const followed = [
    ...Object.values(DeeplinkPaths).flatMap((path) => [path, `${path}/`]),
    'payments/withdrawal/back',
    'guest/recovery-password/7/secret',
  ];
  const filters = [...read(MANIFEST).matchAll(/<data [^>]*android:host="my\.brimora\.example"[^>]*>/g)];
  // Android's path patterns work like regular expressions as long as `.*` is the only special sequence in them.
  const patterns = filters.map(([data]) => /android:pathPattern="(.+?)"/.exec(data)?.[1] ?? '.*');
  const reaches = (path) =>
    patterns.some((pattern) => new RegExp(`^${pattern}$`).test(`/${path.replace(/:\w+/, '7')}`));
  return [
    ...followed.filter((path) => !reaches(path)).map((path) => `the link /${path} does not reach the app`),
    ...WEB_PAGES.filter(reaches).map((path) => `the app takes /${path} from the browser`),
  ];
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
  // The package contains the public configuration.
  const written = [
    read(GRADLE),
    read('android/gradle.properties'),
    expo(env, 'expo', 'config', '--type', 'public', '--json'),
  ];
  if (written.some((text) => text.includes(SECRET))) yield "the key store's password is written down";
}

try {
  for (const path of SOURCES) cpSync(join(root, path), join(folder, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, VALUES.GOOGLE_SERVICES_FILE), '{}');

  const all = {
    ...quiet,
    ...Object.fromEntries(settingNames.map((name) => [name, VALUES[name] ?? 'https://outside.example'])),
  };
  const faults = [
    ...faultsOfModules(withoutSettings),
    ...faultsOfWebView(),
    ...[...faultsOfProject(all, true)].map((fault) => `With all settings: ${fault}`),
    ...(await faultsOfLinks()),
    ...[...faultsOfProject(withoutSettings, false)].map((fault) => `Without settings: ${fault}`),
  ];
  if (read('package.json') !== readFileSync(join(root, 'package.json'), 'utf8')) {
    faults.push('Writing the project changes package.json');
  }
  for (const fault of faults) console.error(fault);
  process.exitCode = faults.length === 0 ? 0 : 1;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
