export { BottomSheetInput, type BottomSheetInputProps } from './BottomSheetInput';
export { ErrorText } from './ErrorText';
export { type FieldErrorRecord, Input, type InputProps } from './Input';
export { InputCopy, type InputCopyProps } from './InputCopy';
export { InputSelect, type InputSelectProps } from './InputSelect';
