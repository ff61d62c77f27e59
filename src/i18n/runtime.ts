import { createInstance, type PostProcessorModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { env } from '@/core/env';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { direction } from '@/platform/direction';
import { flattenObject } from './flattenObject';
import { groupTexts } from './groupTexts';
import { en } from './locales/en';
import type { SettingSlot } from './texts';

/**
 * The one source of every text on screen, ready as soon as this module is loaded. Its language stays the same
 * until the app ends: choosing another one restarts the app.
 */
export const i18nInstance = createInstance();

let showTranslationKeys = false;

/** Shows the key in place of every text while the debug menu says so. */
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

/** The runtime looks a language up in lower case: "zh-tw" would otherwise miss its texts as "zh-TW". */
export const resourceCode = (language: string) => language.toLowerCase();

/** The app's own English under what the backend sent for it; any other language from the backend alone. */
function textsOf(language: string) {
  const stored = GlobalStorageInstance.getMap(language) as { translations?: unknown } | null; // groupTexts examines it.
  const sent = groupTexts(stored?.translations);
  const english = ownEnglish(language === 'en' ? sent : undefined);
  return { [resourceCode(language)]: Object.fromEntries(sent), en: english };
}

/** A namespace is made ready when its first text is asked for: the first screen shows few of them. */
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
    // Keys are never split. They may hold further colons, and only a separator of its own joins those again.
    keySeparator: ':',
    postProcess: 'showKeys',
    interpolation: { escapeValue: false, defaultVariables: settings },
    react: {
      // Lets "$t(id)" in a text of the first namespace name a text of the second.
      nsMode: 'fallback',
      transSupportBasicHtmlNodes: false,
    },
  });

// The texts come in pairs, `key` and `key_plural`, in every language.
i18nInstance.services.pluralResolver.getSuffix = (_language: string, count: number) =>
  count === 1 ? '' : '_plural';

export const isRTL = i18nInstance.dir(resourceCode(language)) === 'rtl';
direction.set(isRTL);

export const getShowTranslationKeys = () => showTranslationKeys;

/** Takes effect at once on every text on screen. */
export function setShowTranslationKeys(on: boolean) {
  showTranslationKeys = on;
  i18nInstance.options.postProcessPassResolved = on;
  i18nInstance.emit('languageChanged', i18nInstance.language);
}
