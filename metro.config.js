const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  // A module runs when it is first used: the start does not wait for screens that nobody has opened.
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Moved to its first use, an import counts as a `require`, and a package with a build for each would come twice,
// each copy with a state of its own.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest({ ...context, isESMImport: true }, name, platform);

module.exports = config;
