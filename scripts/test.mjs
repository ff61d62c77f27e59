import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildPreview } from './build.mjs';
import { cache, findChromium, makeReady, quiet, root } from './ready.mjs';

const quick = process.argv.includes('--quick');
/** Excludes the test of all payment providers, which takes longer than all other unit tests together. */
const WITHOUT_SLOW = ['--testPathIgnorePatterns', 'paymentSystems.test'];
/**
 * In UTC, no unit test could notice that a time is read in the wrong time zone. Santiago is west of it, and its clocks
 * go forward at midnight.
 */
const TIME_ZONE = 'America/Santiago';
const total = { passed: 0, failed: 0 };

function run(command, args, env = quiet) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (data) => {
        output += data;
      });
    }
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

function report(name, ok, output, passed = ok ? 1 : 0, failed = ok ? 0 : 1) {
  total.passed += passed;
  total.failed += failed;
  console.log(`${ok ? '✓' : '✗'} ${name}${passed + failed > 1 ? ` (${passed} of ${passed + failed})` : ''}`);
  if (!ok) console.log(output);
}

async function check(name, command, args, { tells = false } = {}) {
  const { ok, output } = await run(command, args);
  report(name, ok, output);
  if (ok && tells) console.log(`  ${output.trim()}`);
}

async function tests(name, args, env) {
  const file = join(cache, `${name.replaceAll(' ', '-')}.json`);
  rmSync(file, { force: true });
  const { ok, output } = await run('npx', ['jest', ...args, '--json', `--outputFile=${file}`], env);
  try {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
      readFileSync(file, 'utf8'),
    );
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    report(
      name,
      ok,
      output.replace(/^\{"numFailedTestSuites".*$/m, ''),
      numPassedTests,
      failed || (ok ? 0 : 1),
    );
  } catch {
    report(name, false, output);
  }
}

await makeReady();
// Asked for at once, because the journeys that need it come last.
if (!quick) findChromium();
mkdirSync(cache, { recursive: true });
await Promise.all([
  check('format and lint', 'npx', ['biome', 'check', '.']),
  check('types for Android', 'npx', ['tsc', '--noEmit', '-p', 'tsconfig.android.json']),
  check('types for the preview', 'npx', ['tsc', '--noEmit', '-p', 'tsconfig.web.json']),
  tests('unit tests', ['--selectProjects', 'web', 'android', ...(quick ? WITHOUT_SLOW : [])], {
    ...quiet,
    TZ: TIME_ZONE,
  }),
]);
if (!quick) {
  await Promise.all([
    tests('every route on Android', ['--selectProjects', 'phone', '--forceExit']),
    check('native project', 'node', ['scripts/nativeProject.mjs']),
  ]);
  buildPreview();
  await check('bundles of both targets', 'node', ['scripts/bundles.mjs'], { tells: true });
  await check('the Android script runs', 'node', ['scripts/runBundle.mjs']);
  await tests('journeys', ['--selectProjects', 'journeys']);
}
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
