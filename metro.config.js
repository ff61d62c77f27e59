const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  // A module runs when it is first used: the start does not wait for screens that nobody has opened.
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

/** What libraries offer from their front doors and the app never uses: [who imports, what]. */
const UNUSED = [
  // English, the default, is imported by its own file.
  [/\/zod\//, /\/locales\/index\.js$/],
  // The replay and the feedback form for browsers.
  [/\/@sentry\/browser\//, /^@sentry-internal\/(replay|feedback)|^\.\/feedback(Sync|Async)\.js$/],
];

const isUnused = (origin, name) =>
  UNUSED.some(([who, what]) => what.test(name) && who.test(origin.replaceAll('\\', '/')));

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(context.originModulePath, name)) return { type: 'empty' };
  // Moved to its first use, an import counts as a `require`, and a package with a build for each would come twice,
  // each copy with a state of its own.
  return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
};

module.exports = config;
