export { getShowTranslationKeys, i18nInstance, isRTL, setShowTranslationKeys } from './runtime';
export { downloadAndSaveLanguage, refreshTextsAhead, useGetTranslations } from './serverTexts';
export { Trans } from './Trans';
export type { Lookup, TextKey, TextPath } from './texts';
export { translate } from './translate';
export { useLanguage } from './useLanguage';
export { useTranslation } from './useTranslation';
