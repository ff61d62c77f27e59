export { BottomSheetOTPField } from './BottomSheetOTPField';
export { OTPField } from './OTPField';
