export { LanguagesListModal } from './LanguagesListModal';
