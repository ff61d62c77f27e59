import { environment } from '@/platform/environment';

const text =
  (fallback = '') =>
  (value: string | undefined) =>
    value?.trim() || fallback;

/** Parses an address to which the app adds a path. */
const base = () => (value: string | undefined) => text()(value).replace(/\/+$/, '');

/** Parses a list that is separated by commas. */
const list =
  (...fallback: string[]) =>
  (value: string | undefined) => {
    const items = (value ?? '').split(',').map((item) => item.trim());
    return items.some(Boolean) ? items.filter(Boolean) : fallback;
  };

/** Parses rows of "name=value" that are separated by commas, and keeps their order. */
const table =
  () =>
  (value: string | undefined): { name: string; value: string }[] =>
    list()(value).flatMap((row) => {
      const at = row.indexOf('=');
      return at > 0 ? [{ name: row.slice(0, at).trim(), value: base()(row.slice(at + 1)) }] : [];
    });

/** Parses a list of origins. Browsers write them in lower case, and links are compared with them as texts. */
const origins = () => (value: string | undefined) =>
  list()(value).map((origin) => base()(origin).toLowerCase());

/** How each setting is parsed. `.env.example` describes the settings in the same order. */
const settings = {
  ENV: text('prod'),
  API_URL: base(),
  BACKENDS: table(),
  TEST_DOMAIN_SUFFIX: text(),
  UNIVERSAL_LINK_ORIGINS: origins(),
  UPDATE_MANIFEST_URL: text(),
  UPDATE_CHECK_URL: text(),

  CRASH_REPORT_DSN: text(),
  ONESIGNAL_ID: text(),
  CALL_SERVICE_KEY: text(),
  CALL_PUSH_PROVIDER: text('BrimoraAndroid'),
  AVATAR_SERVICE_URL: base(),
  LIVE_CHAT_URL: base(),
  LIVE_CHAT_ACCOUNT: text(),
  LIVENESS_SERVICE_URL: base(),
  LIVENESS_LICENSE: text(),

  WEB_TERMINALS: table(),
  METATRADER_4_STORE_URL: text('https://play.google.com/store/apps/details?id=net.metaquotes.metatrader4'),
  METATRADER_5_STORE_URL: text('https://play.google.com/store/apps/details?id=net.metaquotes.metatrader5'),
  SIGNALS_CHANNEL_URL: text(),
  ANALYSIS_VENDOR_URL: base(),
  ANALYSIS_VENDOR_KEY: text(),

  PERFECT_MONEY_CHECKOUT_URL: text(),
  VIRTUAL_PAY_CHECKOUT_URL: text(),
  PAYMENT_SLOW_HOSTS: list(),
  PAYMENT_READY_HOSTS: list(),
  APP_STORE_HOSTS: list('play.google.com', 'apps.apple.com'),
  INSTANT_PAYMENT_URL: text(),
  SUPPORT_HOST: text(),

  DOCUMENT_VIEWER_URL: text(),
  COPY_TRADING_TERMS_URL: text(),
  CONTACT_EMAIL: text(),
  VIDEO_HOST: text('youtube.com'),
  VIDEO_SHORT_HOST: text('youtu.be'),
  VIDEO_THUMBNAIL_HOST: text('img.youtube.com'),
  BOT_CREATION_URL: text('https://t.me/BotFather'),
};

type Settings = { readonly [Name in keyof typeof settings]: ReturnType<(typeof settings)[Name]> };

/** The parsed settings of this build or, in the preview, of this page. */
export const env = Object.fromEntries(
  Object.entries(settings).map(([name, read]) => [name, read(environment.read(name))]),
) as Settings;
