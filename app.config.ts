import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

/** Every setting that the example lists travels into the build, under its own name. */
const settings: Record<string, string | undefined> = Object.fromEntries(
  [...readFileSync(`${__dirname}/.env.example`, 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(([, name = '']) => [
    name,
    process.env[name],
  ]),
);

/** The key file of the analytics and the error recorder, and the key that new bundles are signed with. */
const { GOOGLE_SERVICES_FILE, UPDATE_PUBLIC_KEY } = process.env;
// A script from outside runs only when it is known to be ours.
if (!UPDATE_PUBLIC_KEY) settings.UPDATE_CHECK_URL = undefined;

const webHosts = (settings.UNIVERSAL_LINK_ORIGINS ?? '')
  .split(',')
  .filter((origin) => origin.trim())
  .map((origin) => new URL(origin.trim()).host);

const family = (fontFamily: string, folder: string, name: string) => ({
  fontFamily,
  fontDefinitions: (['400Regular', '500Medium', '600SemiBold', '700Bold'] as const).map((face) => ({
    path: `node_modules/@expo-google-fonts/${folder}/${face}/${name}_${face}.ttf`,
    weight: Number.parseInt(face, 10),
  })),
});

const DARK = '#111315';

type Plugins = NonNullable<ExpoConfig['plugins']>;

/** For a plugin that stops the build when what it wants is missing. */
const given = (value: string | undefined, ...plugins: Plugins): Plugins => (value ? plugins : []);

const NAME = 'BrimoraApp';

const config: ExpoConfig = {
  name: NAME,
  slug: 'brimora',
  scheme: 'brimora',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './src/assets/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'com.brimora.app',
    adaptiveIcon: { foregroundImage: './src/assets/icon-foreground.png', backgroundColor: DARK },
    googleServicesFile: GOOGLE_SERVICES_FILE,
    permissions: ['android.permission.REQUEST_INSTALL_PACKAGES', 'android.permission.RECORD_AUDIO'],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: webHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon.png' },
  plugins: [
    ['expo-secure-store', { configureAndroidBackup: false }],
    './plugins/withoutBackup',
    ['./plugins/withOwnActivity', NAME],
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
    ['expo-splash-screen', { image: './src/assets/splash.png', imageWidth: 120, backgroundColor: DARK }],
    ...given(settings.ONESIGNAL_ID, ['onesignal-expo-plugin', { mode: 'production' }]),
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
