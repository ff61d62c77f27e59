import { createPublicKey } from 'node:crypto';
import type { ConfigPlugin } from 'expo/config-plugins';

interface Rule {
  /** Completes the sentence "Set NAME to …". */
  expects: string;
  fits: (value: string) => boolean;
}

const like = (pattern: string, expects: string): Rule => {
  const whole = new RegExp(`^(${pattern})$`, 'u');
  return { expects, fits: (value) => whole.test(value) };
};

/** A list may contain empty items. */
const listOf = (pattern: string, expects: string): Rule => {
  const { fits } = like(pattern, expects);
  return { expects, fits: (value) => value.split(',').every((item) => !item.trim() || fits(item.trim())) };
};

const HOST = String.raw`[\p{L}\p{N}][\p{L}\p{M}\p{N}._-]*`;
const REST = String.raw`(:\d+)?([/?#][^\s"']*)?`;
const HTTPS = `https://${HOST}${REST}`;
const SITE = `(https?://)?${HOST}${REST}`;

const address = like(HTTPS, 'an address that begins with https://');
const addressByName = listOf(`[^="']+=\\s*${HTTPS}`, 'a list of name=https://…, separated by commas');
/** A page that opens in the browser, which also loads it without HTTPS. */
const page = like(`https?://${HOST}${REST}`, 'the address of a web page');
const appPage = like(String.raw`[a-z]+://[^\s"']+`, 'an address, as https://… or market://…');
const host = like(HOST, 'a host without https://');
const site = like(SITE, 'a host or an address');
const sites = listOf(SITE, 'a list of hosts, separated by commas');
const word = like(String.raw`[^\s"']+`, 'a value without spaces and quotation marks');

/** Reads the key like hot-updater 0.36, which only fails when a phone has already downloaded a bundle. */
function isPublicKey(value: string) {
  const data = value.replace(/-----(BEGIN|END) PUBLIC KEY-----|\\n/g, '');
  try {
    const key = createPublicKey({ key: Buffer.from(data, 'base64'), format: 'der', type: 'spki' });
    return key.asymmetricKeyType === 'rsa';
  } catch {
    return false;
  }
}

/**
 * What the settings in `.env.example` must look like. The rules refuse only what would fail on the users' phones. A
 * wrong key file or key store stops the build anyway.
 */
export const rules: Record<string, Rule> = {
  ENV: like('dev|stage|prod', 'dev, stage or prod'),
  API_URL: address,
  BACKENDS: addressByName,
  TEST_DOMAIN_SUFFIX: word,
  // Android passes a link to the app only if its host is exactly the one in the manifest, which has no port. In a link,
  // an international host has only ASCII letters (xn--…).
  UNIVERSAL_LINK_ORIGINS: listOf(
    String.raw`https://[\w.-]+/*`,
    'a list of origins in ASCII letters, as https://my.example.com,https://…',
  ),
  UPDATE_MANIFEST_URL: address,
  UPDATE_CHECK_URL: address,

  CRASH_REPORT_DSN: like(
    String.raw`https://\w+(:\w+)?@${HOST}(:\d+)?(/\S+)?/\d+`,
    'a DSN, as https://key@host/1',
  ),
  ONESIGNAL_ID: like(
    String.raw`[\da-fA-F]{8}(-[\da-fA-F]{4}){3}-[\da-fA-F]{12}`,
    'the id of an app, which is a UUID',
  ),
  CALL_SERVICE_KEY: word,
  CALL_PUSH_PROVIDER: word,
  AVATAR_SERVICE_URL: address,
  LIVE_CHAT_URL: address,
  LIVE_CHAT_ACCOUNT: word,
  LIVENESS_SERVICE_URL: address,
  LIVENESS_LICENSE: like(String.raw`[\w+/\s]{64,}[=\s]*`, 'the content of the licence file in base64'),

  WEB_TERMINALS: addressByName,
  METATRADER_4_STORE_URL: appPage,
  METATRADER_5_STORE_URL: appPage,
  SIGNALS_CHANNEL_URL: appPage,
  ANALYSIS_VENDOR_URL: address,
  ANALYSIS_VENDOR_KEY: word,

  PERFECT_MONEY_CHECKOUT_URL: address,
  VIRTUAL_PAY_CHECKOUT_URL: address,
  PAYMENT_SLOW_HOSTS: sites,
  PAYMENT_READY_HOSTS: sites,
  APP_STORE_HOSTS: sites,
  INSTANT_PAYMENT_URL: site,
  SUPPORT_HOST: site,

  DOCUMENT_VIEWER_URL: page,
  COPY_TRADING_TERMS_URL: page,
  CONTACT_EMAIL: like(String.raw`[^\s"'@:]+@${HOST}`, 'an email address'),
  VIDEO_HOST: host,
  VIDEO_SHORT_HOST: host,
  VIDEO_THUMBNAIL_HOST: site,
  BOT_CREATION_URL: appPage,

  UPDATE_PUBLIC_KEY: { expects: 'the RSA public key itself, in PEM format', fits: isPublicKey },
  // The app compares its version number by number with the lowest version that is still allowed. The update server
  // reads it as a semantic version, which has no leading zeros.
  APP_VERSION: like(
    String.raw`(0|[1-9]\d*)(\.(0|[1-9]\d*)){2}`,
    'three numbers without leading zeros, as 1.4.0',
  ),
  APP_VERSION_CODE: {
    expects: 'a whole number from 1 to 2100000000',
    fits: (value) => /^[1-9]\d*$/.test(value) && Number(value) <= 2_100_000_000,
  },
};

/** The second setting of each pair must not be empty if the first one is set. */
const pairs = [
  ['UPDATE_CHECK_URL', 'UPDATE_PUBLIC_KEY'],
  ['UPDATE_PUBLIC_KEY', 'UPDATE_CHECK_URL'],
  // Otherwise each release is version 1.0.0, and would ask for an update again after its installation.
  ['UPDATE_MANIFEST_URL', 'APP_VERSION'],
  // Otherwise the package has the number 1, and Android refuses it as older than the installed one.
  ['APP_VERSION', 'APP_VERSION_CODE'],
  ['LIVENESS_LICENSE', 'LIVENESS_SERVICE_URL'],
  ['LIVE_CHAT_URL', 'LIVE_CHAT_ACCOUNT'],
  ['LIVE_CHAT_ACCOUNT', 'LIVE_CHAT_URL'],
] as const;

/** Returns a sentence for each setting that has a wrong value, or is missing beside another one. */
export function faultsOf(given: Record<string, string | undefined>): string[] {
  const read = (name: string) => given[name]?.trim() ?? '';
  const isRelease = (read('ENV') || 'prod') === 'prod';
  // A backend on a developer's machine has no HTTPS.
  const secured = (value: string) => (isRelease ? value : value.replace(/\bhttp:/g, 'https:'));
  return [
    ...Object.entries(rules)
      .filter(([name, { fits }]) => read(name) && !fits(secured(read(name))))
      .map(([name, { expects }]) => `Set ${name} to ${expects}.`),
    ...pairs
      .filter(([name, other]) => read(name) && !read(other))
      .map(([name, other]) => `Set ${other} too: ${name} does not work without it.`),
  ];
}

/** Stops the build if a setting is wrong. Gradle evaluates the plugins again, with the settings that it builds in. */
const withCheckedSettings: ConfigPlugin = (config) => {
  const faults = faultsOf(process.env);
  if (faults.length > 0) throw new Error(faults.join('\n'));
  return config;
};

export default withCheckedSettings;
