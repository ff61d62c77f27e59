export { OnLight } from './OnLight';
