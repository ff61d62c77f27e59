export { BottomSheetInput } from './BottomSheetInput';
export { ErrorText } from './ErrorText';
export { Input, type InputProps } from './Input';
export { InputCopy } from './InputCopy';
export { InputSelect, type InputSelectProps } from './InputSelect';
