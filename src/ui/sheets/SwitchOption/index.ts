export { SwitchOption, type SwitchOptionProps } from './SwitchOption';
