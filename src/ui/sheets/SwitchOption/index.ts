export { SwitchOption } from './SwitchOption';
