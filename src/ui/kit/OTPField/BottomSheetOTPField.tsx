import { SheetTextInput } from '@/platform/sheet-text-input';
import { CodeField, type OTPFieldProps } from './CodeField';

/** An `OTPField` for use inside a sheet. The sheet keeps clear of the keyboard while the field has the focus. */
export const BottomSheetOTPField = (props: OTPFieldProps) => <CodeField Cell={SheetTextInput} {...props} />;
