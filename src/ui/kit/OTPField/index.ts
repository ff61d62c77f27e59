export { BottomSheetOTPField } from './BottomSheetOTPField';
export type { OTPFieldProps } from './CodeField';
export { OTPField } from './OTPField';
export type { CodeStatus } from './typeIntoCell';
