import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

/**
 * The settings that `.env.example` lists, with their values from the environment. They are built into the app. The
 * first plugin checks them.
 */
const settings: Record<string, string | undefined> = Object.fromEntries(
  [...readFileSync(`${__dirname}/.env.example`, 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(([, name = '']) => [
    name,
    process.env[name],
  ]),
);

/** The path of the key file for analytics and crash reports, and the public key that verifies downloaded bundles. */
const { GOOGLE_SERVICES_FILE, UPDATE_PUBLIC_KEY } = process.env;

// Android compares hosts letter by letter, and browsers write them in lower case.
const webHosts = [...(settings.UNIVERSAL_LINK_ORIGINS ?? '').matchAll(/https:\/\/([^/,\s]+)/g)].map(
  ([, host = '']) => host.toLowerCase(),
);

/**
 * The pages of the web area that open in the app, as Android path patterns. All other pages stay in the browser: the
 * app itself sends users there, and Android would send them straight back to the app.
 */
const claimedPaths = [
  ...['promotions', 'copytrading', 'loyaltyprogram', 'contests', 'voice-messages'].flatMap((page) => [
    page,
    `${page}/`,
  ]),
  'contest/.*',
  'payments/deposit/.*',
  'payments/withdrawal/.*',
  'guest/recovery-password/.*/.*',
];

const family = (fontFamily: string, folder: string, name: string) => ({
  fontFamily,
  fontDefinitions: (['400Regular', '500Medium', '600SemiBold', '700Bold'] as const).map((face) => ({
    path: `node_modules/@expo-google-fonts/${folder}/${face}/${name}_${face}.ttf`,
    weight: Number.parseInt(face, 10),
  })),
});

const DARK = '#111315';

type Plugins = NonNullable<ExpoConfig['plugins']>;

/** Includes the plugins only if `value` is set, because some of them stop the build when their setting is missing. */
const given = (value: string | undefined, ...plugins: Plugins): Plugins => (value ? plugins : []);

const NAME = 'BrimoraApp';

const config: ExpoConfig = {
  name: NAME,
  slug: 'brimora',
  scheme: 'brimora',
  version: process.env.APP_VERSION?.trim() || '1.0.0',
  orientation: 'portrait',
  icon: './src/assets/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'com.brimora.app',
    versionCode: Number(process.env.APP_VERSION_CODE?.trim() || 1),
    adaptiveIcon: { foregroundImage: './src/assets/icon-foreground.png', backgroundColor: DARK },
    googleServicesFile: GOOGLE_SERVICES_FILE,
    permissions: [
      'android.permission.CAMERA',
      'android.permission.REQUEST_INSTALL_PACKAGES',
      'android.permission.RECORD_AUDIO',
    ],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
    ],
    intentFilters: webHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: claimedPaths.map((path) => ({ scheme: 'https', host, pathPattern: `/${path}` })),
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon.png' },
  plugins: [
    './plugins/withCheckedSettings',
    ['expo-secure-store', { configureAndroidBackup: false }],
    './plugins/withoutBackup',
    './plugins/withReleaseSigning',
    './plugins/withMakersRepositories',
    [
      './plugins/withOwnGradleProperties',
      {
        // The template's memory limits are meant for an empty app.
        'org.gradle.jvmargs': '-Xmx4g -XX:MaxMetaspaceSize=1536m',
        // The push SDK is linked even if its setting is missing and its plugin is left out. Without this property it
        // would add a location module.
        'onesignal.disableLocation': 'true',
        // Only the architectures of phones, because a package contains the native libraries of every listed
        // architecture.
        reactNativeArchitectures: 'armeabi-v7a,arm64-v8a',
        // Several libraries contain this file, and a package can contain each path only once.
        'android.packagingOptions.excludes': 'META-INF/versions/9/OSGI-INF/MANIFEST.MF',
      },
    ],
    ['./plugins/withOwnActivity', NAME],
    './plugins/withOwnPressesOnly',
    './plugins/withOwnWebView',
    './plugins/withOwnWorkThreads',
    './plugins/withUncutTexts',
    ['./plugins/withUncompressedFiles', ['Regula/faceSdkResource.dat']],
    'expo-localization',
    [
      'expo-font',
      {
        android: {
          fonts: [
            family('SF Pro Display', 'inter-tight', 'InterTight'),
            family('SF Pro Text', 'inter', 'Inter'),
          ],
        },
      },
    ],
    'expo-asset',
    'expo-web-browser',
    'expo-image',
    'expo-image-picker',
    './plugins/withCameraOnOldPhones',
    ['expo-splash-screen', { image: './src/assets/splash.png', imageWidth: 120, backgroundColor: DARK }],
    ['./plugins/withKnownApps', ['whatsapp', 'tel', 'mailto']],
    ['./plugins/withNotificationIcon', './src/assets/notification-icon.xml'],
    ...given(settings.CALL_SERVICE_KEY, './plugins/withCalls'),
    ...given(settings.ONESIGNAL_ID, ['onesignal-expo-plugin', { mode: 'production', disableLocation: true }]),
    ...given(GOOGLE_SERVICES_FILE, '@react-native-firebase/app', '@react-native-firebase/crashlytics'),
    ...given(
      settings.UPDATE_CHECK_URL,
      ['@hot-updater/react-native', { channel: 'direct' }],
      ['./plugins/withUpdateKey', UPDATE_PUBLIC_KEY],
    ),
  ],
  extra: { settings },
};

export default config;
