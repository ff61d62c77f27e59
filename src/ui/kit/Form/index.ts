export { FormInput } from './FormInput';
export { FormNewPassword } from './FormNewPassword';
export { SubmitButton } from './SubmitButton';
