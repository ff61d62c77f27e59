export { downloadAndSaveLanguage } from './downloadAndSaveLanguage';
export { useGetTranslations } from './useGetTranslations';
