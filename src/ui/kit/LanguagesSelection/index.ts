export { LanguagesSelection } from './LanguagesSelection';
