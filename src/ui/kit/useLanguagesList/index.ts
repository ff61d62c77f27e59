export { type LanguageOption, useLanguagesList } from './useLanguagesList';
