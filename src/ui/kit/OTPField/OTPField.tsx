import { TextInput } from 'react-native';
import { CodeField, type OTPFieldProps } from './CodeField';

/** A field for a one-time code, with one cell per digit. */
export const OTPField = (props: OTPFieldProps) => <CodeField Cell={TextInput} {...props} />;
