export { HiddenButton } from './HiddenButton';
