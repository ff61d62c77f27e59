/*
 * Keeps the settings in step across the places that know them: the parser in `env`,
 * `.env.example`, the build's rules and the code that reads them. The first tests compare names as
 * texts taken from the files, so they need the project's root as the working directory. The others
 * pass settings to `faultsOf` and compare the faults it returns, where an empty list lets the
 * build go on.
 */
import { generateKeyPairSync } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { faultsOf, rules } from '../../plugins/withCheckedSettings';
import { env } from './env';

it('has the same settings in the same order as .env.example, and a rule for each of them', () => {
  const names = [...readFileSync('.env.example', 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(
    ([, name]) => name,
  );
  expect(names).toEqual(Object.keys(env));
  // The rules may have more names than `env`, so this checks only that none is missing. The order
  // matters just in the comparison above.
  expect(Object.keys(rules)).toEqual(expect.arrayContaining(names));
});

it('has no unused setting', () => {
  // Tests and the parser itself are left out, because a name that occurs only there is not in use.
  const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!test)\.tsx?$/.test(file) && file !== 'core/env.ts')
    .map((file) => readFileSync(`src/${file}`, 'utf8'))
    .join('\n');
  // A setting counts as used when it is read as `env.NAME` or stands last in a destructuring that
  // ends in ` } = env;`. A name further left in such a destructuring is not found.
  expect(
    Object.keys(env).filter((name) => !new RegExp(`\\benv\\.${name}\\b|\\b${name} } = env;`).test(code)),
  ).toEqual([]);
});

it.each([
  ['ENV', 'production', 'PROD'],
  ['API_URL', '"https://api.example"', 'api.example', 'http://api.example', 'https://…'],
  ['BACKENDS', 'https://api.example', 'dev=api.example'],
  [
    'UNIVERSAL_LINK_ORIGINS',
    'my.example',
    'https://my.example/promotions',
    'https://my.example:8443',
    'https://bücher.example',
  ],
  ['UPDATE_MANIFEST_URL', 'http://updates.example/manifest.json', 'updates.example/manifest.json'],
  ['UPDATE_PUBLIC_KEY', './public.pem', '-----BEGIN PUBLIC KEY-----\nMIIB\n-----END PUBLIC KEY-----'],
  ['CRASH_REPORT_DSN', 'https://reports.example/1'],
  ['ONESIGNAL_ID', "'8c5b1a0e-3f0b-4c39-9a52-2b1f0f6f7d11'", 'os_v2_app_secret'],
  ['CALL_SERVICE_KEY', '"key"'],
  ['LIVENESS_LICENSE', './regula.license'],
  ['WEB_TERMINALS', 'https://terminal.example', 'Live=https://one.example;Demo="https://two.example"'],
  ['PAYMENT_SLOW_HOSTS', 'bank.example, *.pay.example'],
  ['VIDEO_HOST', 'https://youtube.com'],
  ['CONTACT_EMAIL', 'mailto:support@brimora.example'],
  ['APP_VERSION', '1.4', 'v1.4.0', '2026.01.05'],
  ['APP_VERSION_CODE', '0', '1.4', '2100000001'],
])('stops the Android build for a wrong %s', (name, ...values) => {
  // Each value is tried without other settings, so further faults are allowed beside the expected
  // one. The space after "to" matters: it tells a wrong value from the "Set … too" of a missing
  // companion. The value is part of both objects so that a failing test shows which one it was.
  for (const value of values)
    expect({ value, faults: faultsOf({ [name]: value }) }).toEqual({
      value,
      faults: expect.arrayContaining([expect.stringMatching(`^Set ${name} to `)]),
    });
});

it('builds with unusual values that work, and outside production with a backend on this machine', () => {
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const pem = String(publicKey.export({ type: 'spki', format: 'pem' }));
  const unusual = {
    API_URL: ' https://उदाहरण.भारत:8443/base/ ',
    UNIVERSAL_LINK_ORIGINS: 'https://My.example/ , https://eu.example,',
    UPDATE_CHECK_URL: 'https://updates.example/api/',
    CRASH_REPORT_DSN: 'https://4f1e@reports.example:9000/sentry/12',
    SIGNALS_CHANNEL_URL: 'tg://resolve?domain=brimora',
    APP_VERSION_CODE: '2026122701',
  };
  // A PEM key has several lines. It must also be accepted with its line breaks written as a
  // backslash and an "n", which fits on one line of a settings file.
  for (const UPDATE_PUBLIC_KEY of [pem, pem.replaceAll('\n', '\\n')])
    expect(faultsOf({ ...unusual, UPDATE_PUBLIC_KEY })).toEqual([]);
  // Plain http passes here because ENV is "dev". Without ENV, the table above expects it to be
  // refused.
  expect(
    faultsOf({ ENV: 'dev', API_URL: 'http://10.0.2.2:8080', BACKENDS: 'test1=http://localhost' }),
  ).toEqual([]);
});

it.each([
  ['UPDATE_CHECK_URL', 'UPDATE_PUBLIC_KEY'],
  ['UPDATE_MANIFEST_URL', 'APP_VERSION'],
])('does not build with %s alone', (name, missing) => {
  // The whole list is compared, so the missing companion must be the only fault.
  expect(faultsOf({ [name]: 'https://updates.example' })).toEqual([
    expect.stringMatching(`^Set ${missing} too`),
  ]);
});
