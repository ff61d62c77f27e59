export { LanguagesListModal, type LanguagesListModalProps } from './LanguagesListModal';
