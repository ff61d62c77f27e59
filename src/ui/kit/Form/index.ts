export { FormInput, type FormInputProps } from './FormInput';
export { FormNewPassword } from './FormNewPassword';
export { SubmitButton } from './SubmitButton';
