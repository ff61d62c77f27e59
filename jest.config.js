// React has no test helpers with `production`, which a machine or npm's `omit=dev` may set.
process.env.NODE_ENV = 'test';

/**
 * Packages that are published as modern JavaScript and have to be transformed. The rest of node_modules runs
 * unchanged.
 */
const transformed = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@expo-google-fonts',
  '@gorhom',
  '@shopify',
  '@sentry',
  '@notifee',
  '@regulaforensics',
  '@simform_solutions',
  '@stream-io',
  '@sumsub',
  '@unicode',
  'gifted-charts-core',
  'react-freeze',
  'country-flag-icons',
  'lucide-react-native',
  'react-native-svg',
  'yoga-layout',
];

const shared = {
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [`/node_modules/(?!((${transformed.join('|')})[^/]*/?))`],
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/.cache/', '<rootDir>/android/'],
};

module.exports = {
  projects: [
    {
      ...shared,
      displayName: 'web',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/{src,preview,scripts}/**/*.test.{ts,tsx}'],
    },
    {
      ...shared,
      displayName: 'android',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/{platform,app}/**/*.android-test.{ts,tsx}'],
    },
    {
      ...shared,
      displayName: 'phone',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/tests/phone/**/*.test.{ts,tsx}'],
      resolver: '<rootDir>/tests/phone/resolver.js',
      transform: {
        '\\.[jt]sx?$': [
          'babel-jest',
          {
            caller: { name: 'metro', bundler: 'metro', platform: 'android' },
            plugins: [require.resolve('./tests/phone/importAsRequire')],
          },
        ],
        ...shared.transform,
      },
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tests/phone/nativeSide.ts'],
      setupFilesAfterEnv: [],
      moduleNameMapper: {
        // Jest takes the file that the package's `exports` name, which is the web version, and does not look for its
        // `.android.js` variant.
        '^@react-native-firebase/app/dist/module/internal/nativeModule$':
          '<rootDir>/node_modules/@react-native-firebase/app/dist/module/internal/nativeModule.android.js',
      },
    },
    {
      displayName: 'journeys',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/tests/journeys/**/*.test.ts'],
      globalSetup: '<rootDir>/tests/prepareJourneys.mjs',
      // Compiles for Node, which leaves modern syntax unchanged. Chromium can also run the result, in functions that
      // journeys pass to `page.evaluate`.
      transform: {
        '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web', isServer: true } }],
      },
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
