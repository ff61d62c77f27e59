export { RangeInput, type RangeInputProps } from './RangeInput';
