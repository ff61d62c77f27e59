const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  // A module runs when it is first used: the start does not wait for screens that nobody has opened.
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
