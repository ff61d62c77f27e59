// Runs the script of an Android release. Jest resolves imports by itself, so nothing else shows what metro.config.js
// makes of them.
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { nativeGlobals } from './bundleNativeSide.mjs';
import { cache, quiet, root } from './ready.mjs';

/** With these the start loads every library that it can. */
const settings = {
  API_URL: 'https://backend.example',
  CALL_SERVICE_KEY: 'key',
  CRASH_REPORT_DSN: 'https://key@reports.example/1',
  ONESIGNAL_ID: 'id',
};

/** Of React Native's old architecture: they are in the bundle, and no phone runs them. */
const NEVER_RUN = /\/(Paper|Native)UIManager\.js$/;

const START_MS = 30_000;

const faults = new Set();
let doing = 'The start';
const fault = (error) => faults.add(`${doing}: ${error?.message ?? error}`);
process.on('uncaughtException', fault);
// Also when an error has cut this script short.
process.on('exit', () => {
  for (const line of faults) console.error(line);
  process.exitCode = faults.size === 0 ? 0 : 1;
});

/** As Gradle does it, which leaves the minifying to Hermes. */
function build(file) {
  const asGradle = 'expo export:embed --platform android --dev false --minify false --entry-file index.ts';
  const outputs = ['--bundle-output', file, '--sourcemap-output', `${file}.map`];
  execFileSync('npx', [...asGradle.split(' '), ...outputs], { cwd: root, env: quiet });
  return readFileSync(file, 'utf8');
}

/** Each module by its number, with its path and the numbers of what it imports. */
function modulesOf(script, file) {
  const texts = script.split(/^(?=__d\()/m).slice(1);
  // What stands before the modules comes first in the map too.
  const paths = JSON.parse(readFileSync(`${file}.map`, 'utf8')).sources.slice(-texts.length);
  return new Map(
    texts.map((text, place) => {
      const [, id, needs] = /\},(\d+),(\[[^\]]*\]|\{.*\})\);$/m.exec(text);
      return [Number(id), { text, path: paths[place], needs: JSON.parse(needs) }];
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
  // Its module takes what stands under this name, so the name must be asked first.
  runInContext('structuredClone', phone);
  for (const [id, module] of modules) {
    doing = module.path;
    if (!NEVER_RUN.test(module.path)) module.exports = phone.__r(id);
  }
}

/** An import as it stands in the bundle: what is done with it, its place among the module's needs, the name taken. */
const IMPORT =
  /(interop\w*\(|\w+ = |return )?require\(_dependencyMap\[(\d+)\](?:, "[^"]*")?\)(\.[\w$]+|;)?/gi;

const packageOf = (path) => /^.*node_modules\/(@[^/]+\/)?[^/]+/.exec(path)?.[0];

/** Whether a module looks for `default` in what it has imported, at once or by the name that it gave it. */
function unwraps(text, before, after) {
  if (after === '.default' || /interop/i.test(before)) return true;
  const name = /^(\w+) = /.exec(before)?.[1];
  if (!name) return after === ';';
  return new RegExp(`\\b${name}\\??\\.default|[iI]nterop\\w*\\(${name}\\)`).test(text);
}

function checkImports(modules) {
  for (const { path, text, needs } of modules.values()) {
    doing = path;
    for (const [, before = '', place, after = ''] of text.matchAll(IMPORT)) {
      const { exports, path: from = '' } = modules.get(needs[place]) ?? {};
      // The compiler has seen to what the app takes from itself, and each library's makers to theirs.
      if (!exports || packageOf(from) === packageOf(path) || from.includes('/react-native/')) continue;
      // Libraries try names that may be missing, and their front doors hand on what was taken out.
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
