import { SheetTextInput } from '@/platform/sheet-text-input';
import { CodeField, type OTPFieldProps } from './CodeField';

/** The same field inside a sheet, which it keeps in step with the keyboard. */
export const BottomSheetOTPField = (props: OTPFieldProps) => <CodeField Cell={SheetTextInput} {...props} />;
