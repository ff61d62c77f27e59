const { dirname, join } = require('node:path');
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
  // The crash reporter's tracing of servers and of routers for the web.
  [
    /\/@sentry\/core\/build\/esm\/index\.js$/,
    /\/tracing\/(openai|anthropic-ai|google-genai|vercel-ai|langchain|langgraph)\/|\/(mcp-server\/|supabase|trpc)/,
  ],
  [/\/@sentry\/react\/build\/esm\/index\.js$/, /router|redux/],
  // Schemas turned into code, or made from JSON.
  [/\/zod\//, /^\.\/(compile|from-json-schema)\.js$/],
  // We draw bars and lines.
  [/gifted-charts(-core)?\/dist\/index\.js$/, /Pie|Radar|Bubble|CandleStick|Pyramid|Bicolor/i],
];

/** The call service takes its operators from a second build of this library, which would come whole. */
const OPERATORS = join(dirname(require.resolve('rxjs/package.json')), 'dist/esm5/operators/index.js');

const isUnused = (origin, name) =>
  UNUSED.some(([who, what]) => what.test(name) && who.test(origin.replaceAll('\\', '/')));

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(context.originModulePath, name)) return { type: 'empty' };
  if (name === 'rxjs/operators') return { type: 'sourceFile', filePath: OPERATORS };
  // Moved to its first use, an import counts as a `require`, and a package with a build for each would come twice,
  // each copy with a state of its own.
  return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
};

module.exports = config;
