const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/**
 * Uses the `react-native` entry of a package, as Metro does. The compiled build lacks the code from which Babel makes
 * worklets and native views.
 */
const packageFilter = (manifest) =>
  typeof manifest['react-native'] === 'string' ? { ...manifest, main: manifest['react-native'] } : manifest;

// Jest accepts only one resolver, so this one combines those of React Native and react-native-worklets.
module.exports = (request, options) =>
  worklets(request, {
    ...options,
    defaultResolver: (path, given) =>
      reactNative(path, { ...given, packageFilter, defaultResolver: options.defaultResolver }),
  });
