import { createInstance, type PostProcessorModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { env } from '@/core/env';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { direction } from '@/platform/direction';
import { en } from './en';
import { flattenObject } from './flattenObject';
import { groupTexts } from './groupTexts';
import type { SettingSlot } from './texts';

/**
 * The one i18next instance behind every text on screen, ready as soon as this module is loaded. Its language never
 * changes, because choosing another language restarts the app.
 */
export const i18nInstance = createInstance();

let showTranslationKeys = false;

/** Replaces every text by its key while that is switched on in the debug menu. */
const showKeys: PostProcessorModule = {
  type: 'postProcessor',
  name: 'showKeys',
  process(text, keys, { i18nResolved: used }: { i18nResolved?: { usedKey?: string; usedNS?: string } }) {
    if (!showTranslationKeys) return text;
    const key = used?.usedKey ?? [keys].flat().at(-1) ?? '';
    return used?.usedNS ? `${used.usedNS}:${key}` : key;
  },
};

function storedLanguage() {
  const stored = GlobalStorageInstance.get('language');
  if (stored) return stored;
  GlobalStorageInstance.set('language', 'en');
  return 'en';
}

/**
 * i18next looks texts up under the language code in lower case (`lowerCaseLng`). Without that option i18next 26.7
 * turns "zh-tw" into "zh-TW" and misses the texts.
 */
export const resourceCode = (language: string) => language.toLowerCase();

/**
 * English consists of the app's own texts, overridden by those from the backend. Every other language has only texts
 * from the backend and falls back to English.
 */
function textsOf(language: string) {
  // `groupTexts` validates the stored record.
  const stored = GlobalStorageInstance.getMap(language) as { translations?: unknown } | null;
  const sent = groupTexts(stored?.translations);
  const english = ownEnglish(language === 'en' ? sent : undefined);
  return { [resourceCode(language)]: Object.fromEntries(sent), en: english };
}

/** Each namespace is flattened at its first lookup, because the first screen needs only a few of them. */
function ownEnglish(sent?: ReturnType<typeof groupTexts>): Record<string, Record<string, string>> {
  const texts = {};
  for (const namespace of Object.keys(en) as (keyof typeof en)[]) {
    Object.defineProperty(texts, namespace, {
      enumerable: true,
      configurable: true,
      get() {
        const value = { ...flattenObject(en[namespace]), ...sent?.get(namespace) };
        Object.defineProperty(texts, namespace, { value, enumerable: true, writable: true });
        return value;
      },
    });
  }
  return texts;
}

const language = storedLanguage();
const resources = textsOf(language);
const settings: Record<SettingSlot, string> = {
  contactEmail: env.CONTACT_EMAIL,
  copyTradingTermsUrl: env.COPY_TRADING_TERMS_URL,
};

i18nInstance
  .use(initReactI18next)
  .use(showKeys)
  .init({
    lng: language,
    lowerCaseLng: true,
    fallbackLng: 'en',
    resources,
    initAsync: false,
    ns: [...new Set(Object.values(resources).flatMap(Object.keys))],
    defaultNS: 'common',
    // The tables are flat, so dots must not split a key. i18next 26.7 offers `false` for that, but then reads the key
    // "new: one" as "newfalse one". With ":" it restores the key.
    keySeparator: ':',
    postProcess: 'showKeys',
    interpolation: { escapeValue: false, defaultVariables: settings },
    react: {
      // Looks up a nested "$t(key)" in all namespaces given to `useTranslation`, not only in the first.
      nsMode: 'fallback',
      transSupportBasicHtmlNodes: false,
    },
  });

// Every language has two forms of a text, `key` and `key_plural`. i18next 26.7 only knows suffixes such as `_one` and
// `_other`, and has no option for others.
i18nInstance.services.pluralResolver.getSuffix = (_language: string, count: number) =>
  count === 1 ? '' : '_plural';

export const isRightToLeft = (code: string) => i18nInstance.dir(resourceCode(code)) === 'rtl';
export const isRTL = isRightToLeft(language);
direction.set(isRTL);

export const getShowTranslationKeys = () => showTranslationKeys;

/** Takes effect immediately, also on mounted screens. */
export function setShowTranslationKeys(on: boolean) {
  showTranslationKeys = on;
  i18nInstance.options.postProcessPassResolved = on;
  i18nInstance.emit('languageChanged', i18nInstance.language);
}
