const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  // Each import runs at its first use, so the start does not load screens that nobody has opened.
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

/** Parts of libraries that the app never uses, as [importing file, import path]. Empty modules replace them. */
const UNUSED = [
  // Error messages in all languages. English, the default, is imported from its own file.
  [/\/zod\//, /\/locales\/index\.js$/],
  // Session replay and the feedback form for browsers.
  [/\/@sentry\/browser\//, /^@sentry-internal\/(replay|feedback)|^\.\/feedback(Sync|Async)\.js$/],
  // Integrations for AI services, servers, web routers and Redux.
  [
    /\/@sentry\/core\/build\/esm\/index\.js$/,
    /\/tracing\/(openai|anthropic-ai|google-genai|vercel-ai|langchain|langgraph)\/|\/(mcp-server\/|supabase|trpc)/,
  ],
  [/\/@sentry\/react\/build\/esm\/index\.js$/, /router|redux/],
  // Schemas that are compiled to code or created from JSON Schema.
  [/\/zod\//, /^\.\/(compile|from-json-schema)\.js$/],
  // The app has only bar and line charts.
  [/gifted-charts(-core)?\/dist\/index\.js$/, /Pie|Radar|Bubble|CandleStick|Pyramid|Bicolor/i],
];

/** The call SDK would load `rxjs/operators` from a second build of rxjs, and the bundle would contain both builds. */
const OPERATORS = join(dirname(require.resolve('rxjs/package.json')), 'dist/esm5/operators/index.js');

const isUnused = (origin, name) =>
  UNUSED.some(([who, what]) => what.test(name) && who.test(origin.replaceAll('\\', '/')));

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(context.originModulePath, name)) return { type: 'empty' };
  if (name === 'rxjs/operators') return { type: 'sourceFile', filePath: OPERATORS };
  // `inlineRequires` turns imports into `require` calls. Without this flag, packages with separate builds for
  // `import` and `require` would be bundled twice, and each copy would have its own state.
  return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
};

module.exports = config;
