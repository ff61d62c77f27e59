import { TextInput } from 'react-native';
import { CodeField, type OTPFieldProps } from './CodeField';

/** A one-time code, one digit a cell. */
export const OTPField = (props: OTPFieldProps) => <CodeField Cell={TextInput} {...props} />;
