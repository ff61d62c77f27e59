import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

/** Every setting that the example lists travels into the build, under its own name. */
const settings = Object.fromEntries(
  [...readFileSync(`${__dirname}/.env.example`, 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(([, name = '']) => [
    name,
    process.env[name],
  ]),
);

const config: ExpoConfig = {
  name: 'Brimora',
  slug: 'brimora',
  scheme: 'brimora',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: { package: 'com.brimora.app', allowBackup: false },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    'expo-secure-store',
    'expo-localization',
    'expo-font',
    'expo-asset',
    'expo-web-browser',
    'expo-sharing',
  ],
  extra: { settings },
};

export default config;
