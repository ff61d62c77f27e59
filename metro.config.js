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
  [/\/@sentry\/browser\//, /^@sentry\/(replay|feedback)|^\.\/feedback(Sync|Async)\.js$/],
  // Integrations for AI services, servers, web routers and Redux. Metro remembers one answer for a whole folder, so both
  // files need the same rule.
  [
    /\/@sentry\/core\/build\/esm\/(index|browser)\.js$/,
    /\/tracing\/(openai|(anthropic|vercel|workers)-ai|google-genai|langchain|langgraph)\/|\/integrations\/(http|express)\/|\/(mcp-server\/|postgresjs|supabase|trpc)/,
  ],
  [/\/@sentry\/react\/build\/esm\/index\.js$/, /router|redux/],
  // Schemas that are compiled to code or created from JSON Schema.
  [/\/zod\//, /^\.\/(compile|from-json-schema)\.js$/],
  // The app has only bar and line charts.
  [/gifted-charts(-core)?\/dist\/index\.js$/, /Pie|Radar|Bubble|CandleStick|Pyramid|Bicolor/i],
];

/** The call SDK would load `rxjs/operators` from a second build of rxjs, and the bundle would contain both builds. */
const OPERATORS = join(dirname(require.resolve('rxjs/package.json')), 'dist/esm5/operators/index.js');

/** Replaces some 1,000 names of values that only measurements contain. The app takes no measurements. */
const ATTRIBUTES = join(__dirname, 'src/platform/crash-reporter/attributes.js');

const isUnused = (origin, name) =>
  UNUSED.some(([who, what]) => what.test(name) && who.test(origin.replaceAll('\\', '/')));

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(context.originModulePath, name)) return { type: 'empty' };
  if (name === '@sentry/conventions/attributes') return { type: 'sourceFile', filePath: ATTRIBUTES };
  if (name === 'rxjs/operators') return { type: 'sourceFile', filePath: OPERATORS };
  // `inlineRequires` turns imports into `require` calls. Without this flag, packages with separate builds for
  // `import` and `require` would be bundled twice, and each copy would have its own state.
  return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
};

module.exports = config;
