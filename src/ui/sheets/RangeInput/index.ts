export { RangeInput } from './RangeInput';
