const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/** As the bundler does: a library's compiled build has lost what worklets and native views are made from. */
const packageFilter = (manifest) =>
  typeof manifest['react-native'] === 'string' ? { ...manifest, main: manifest['react-native'] } : manifest;

// Jest takes one resolver, and both are needed.
module.exports = (request, options) =>
  worklets(request, {
    ...options,
    defaultResolver: (path, given) =>
      reactNative(path, { ...given, packageFilter, defaultResolver: options.defaultResolver }),
  });
