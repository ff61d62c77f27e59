/** React Native's packages ship modern modules; everything else in node_modules stays as it is. */
const transformed = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@expo-google-fonts',
  '@gorhom',
  '@shopify',
  '@sentry/react-native',
  '@notifee',
  '@regulaforensics',
  '@simform_solutions',
  '@stream-io',
  '@sumsub',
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
      testMatch: ['<rootDir>/tests/phone/**/*.test.tsx'],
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
        // Jest takes an entry of `exports` as it stands and would load the browser's half.
        '^@react-native-firebase/app/dist/module/internal/nativeModule$':
          '<rootDir>/node_modules/@react-native-firebase/app/dist/module/internal/nativeModule.android.js',
      },
    },
    {
      displayName: 'journeys',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/tests/journeys/**/*.test.ts'],
      // Node runs modern code as it is, and so does the page that journeys send functions to.
      transform: {
        '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web', isServer: true } }],
      },
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
