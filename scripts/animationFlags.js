/** The flags with which Gradle builds react-native-reanimated: the library's own, then those of package.json. */
module.exports = {
  ...require('react-native-reanimated/src/featureFlags/staticFlags.json'),
  ...require('../package.json').reanimated?.staticFeatureFlags,
};
