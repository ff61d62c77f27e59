import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { Input, type InputProps } from '../Input';

export interface FormInputProps<Values extends FieldValues, Submitted>
  extends Omit<InputProps, 'value' | 'errorText'> {
  control: Control<Values, unknown, Submitted>;
  name: FieldPath<Values>;
}

/** A text field of a form. It shows the message of the first validation rule that the text violates. */
export function FormInput<Values extends FieldValues, Submitted>({
  control,
  name,
  onChangeText,
  onBlur,
  ...input
}: FormInputProps<Values, Submitted>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <Input
      ref={field.ref}
      value={field.value ?? ''}
      invalid={fieldState.invalid}
      errorText={fieldState.error?.message ? fieldState.error : undefined}
      {...input}
      onChangeText={(text) => {
        field.onChange(text);
        onChangeText?.(text);
      }}
      onBlur={(event) => {
        field.onBlur();
        onBlur?.(event);
      }}
    />
  );
}
