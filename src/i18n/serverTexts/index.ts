export { downloadAndSaveLanguage } from './downloadAndSaveLanguage';
export { refreshTextsAhead, useGetTranslations } from './useGetTranslations';
