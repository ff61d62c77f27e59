// Runs the script of an Android release in Node. Jest has its own resolver, so no other check shows how
// metro.config.js resolves imports.
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { nativeGlobals } from './bundleNativeSide.mjs';
import { cache, root, withoutSettings } from './ready.mjs';

/** With these settings, the start loads as many libraries as possible. */
const settings = {
  API_URL: 'https://backend.example',
  CALL_SERVICE_KEY: 'key',
  CRASH_REPORT_DSN: 'https://key@reports.example/1',
  ONESIGNAL_ID: 'id',
};

/** Modules of React Native's old architecture. The bundle contains them, but no phone runs them. */
const NEVER_RUN = /\/(Paper|Native)UIManager\.js$/;

const START_MS = 30_000;

const faults = new Set();
let doing = 'The start';
const fault = (error) => faults.add(`${doing}: ${error?.message ?? error}`);
process.on('uncaughtException', fault);
// This handler also runs if an error ends the script early.
process.on('exit', () => {
  for (const line of faults) console.error(line);
  process.exitCode = faults.size === 0 ? 0 : 1;
});

/** Builds the script like Gradle, which leaves the minifying to Hermes. */
function build(file) {
  const asGradle = 'expo export:embed --platform android --dev false --minify false --entry-file index.ts';
  const outputs = ['--bundle-output', file, '--sourcemap-output', `${file}.map`];
  execFileSync('npx', [...asGradle.split(' '), ...outputs], { cwd: root, env: withoutSettings });
  return readFileSync(file, 'utf8');
}

/** Maps the id of each module to its code, its path and the ids of its imports. */
function modulesOf(script, file) {
  const texts = script.split(/^(?=__d\()/m).slice(1);
  // The code before the first module also comes first in the source map.
  const paths = JSON.parse(readFileSync(`${file}.map`, 'utf8')).sources.slice(-texts.length);
  return new Map(
    texts.map((text, index) => {
      const [, id, needs] = /\},(\d+),(\[[^\]]*\]|\{.*\})\);$/m.exec(text);
      return [Number(id), { text, path: paths[index], needs: JSON.parse(needs) }];
    }),
  );
}

async function start(phone, drawn) {
  phone.RN$AppRegistry.runApplication('BrimoraApp', { rootTag: 1, fabric: true });
  for (let waited = 0; waited < START_MS && !drawn.has('Login') && faults.size === 0; waited += 50)
    await pause(50);
  if (!drawn.has('Login')) fault('the welcome screen was not drawn');
}

function loadAll(phone, modules) {
  // This global is a getter that loads its polyfill, and the polyfill itself reads the global. Loading the polyfill
  // first would leave the global undefined.
  runInContext('structuredClone', phone);
  for (const [id, module] of modules) {
    doing = module.path;
    if (!NEVER_RUN.test(module.path)) module.exports = phone.__r(id);
  }
}

/**
 * An import in the bundle. The groups are the use of the result, the index in the module's list of imports, and the
 * name that is read.
 */
const IMPORT =
  /(interop\w*\(|\w+ = |return )?require\(_dependencyMap\[(\d+)\](?:, "[^"]*")?\)(\.[\w$]+|;)?/gi;

const packageOf = (path) => /^.*node_modules\/(@[^/]+\/)?[^/]+/.exec(path)?.[0];

/** Whether a module reads `default` from an import, either directly or through the variable that holds the import. */
function unwraps(text, before, after) {
  if (after === '.default' || /interop/i.test(before)) return true;
  const name = /^(\w+) = /.exec(before)?.[1];
  if (!name) return after === ';';
  return new RegExp(`\\b${name}\\??\\.default|[iI]nterop\\w*\\(${name}\\)`).test(text);
}

function checkImports(modules) {
  for (const { path, text, needs } of modules.values()) {
    doing = path;
    for (const [, before = '', index, after = ''] of text.matchAll(IMPORT)) {
      const { exports, path: from = '' } = modules.get(needs[index]) ?? {};
      // The compiler has already checked the app's imports from its own modules. Imports within a library are not our
      // concern.
      if (!exports || packageOf(from) === packageOf(path) || from.includes('/react-native/')) continue;
      // Libraries try names that may be missing, and their index files also re-export the modules that
      // metro.config.js empties.
      const isHandedOn = before === 'return ';
      const mustHave = !packageOf(path) || (from.endsWith('/empty-module.js') && !isHandedOn);
      if (mustHave && after.startsWith('.') && exports[after.slice(1)] === undefined)
        fault(`${from} has no ${after.slice(1)}`);
      const isWrapped = typeof exports === 'object' && Object.keys(exports).join() === 'default';
      if (isWrapped && !unwraps(text, before, after)) fault(`${from} comes as { default }`);
    }
  }
}

const file = join(cache, 'release', 'index.android.bundle');
const script = build(file);
const modules = modulesOf(script, file);
const drawn = new Set();
const phone = createContext(nativeGlobals({ settings, onError: fault, onText: (text) => drawn.add(text) }));
runInContext(script, phone, { filename: file });
await start(phone, drawn);
loadAll(phone, modules);
checkImports(modules);
process.exit();
