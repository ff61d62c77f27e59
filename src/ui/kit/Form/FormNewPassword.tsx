import { type FieldValues, useController } from 'react-hook-form';
import { PasswordPoints, type PasswordPointsProps } from '../PasswordPoints';
import { FormInput, type FormInputProps } from './FormInput';

type FormNewPasswordProps<Values extends FieldValues, Submitted> = FormInputProps<Values, Submitted> &
  Omit<PasswordPointsProps, 'fieldState' | 'password' | 'children'>;

/**
 * A field for a new password, with the list of rules that the password must meet. A password manager saves it as the one
 * for the sign-in, so passwords of trading accounts and strategies need `autoComplete="off"`.
 */
export function FormNewPassword<Values extends FieldValues, Submitted>({
  showPasswordComplexity,
  enableSpecialCharacterRule,
  allowedSpecialSymbolsOnly,
  compareField,
  optional,
  ...input
}: FormNewPasswordProps<Values, Submitted>) {
  const { field, fieldState } = useController({ control: input.control, name: input.name });
  return (
    <PasswordPoints
      password={field.value}
      fieldState={fieldState}
      showPasswordComplexity={showPasswordComplexity}
      enableSpecialCharacterRule={enableSpecialCharacterRule}
      allowedSpecialSymbolsOnly={allowedSpecialSymbolsOnly}
      compareField={compareField}
      optional={optional}
    >
      <FormInput isSecret autoComplete="new-password" {...input} />
    </PasswordPoints>
  );
}
