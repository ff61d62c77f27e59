export { SelectUnit } from './SelectUnit';
