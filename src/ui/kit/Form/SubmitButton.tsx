import { type Control, type FieldValues, useFormState } from 'react-hook-form';
import { Button, type ButtonProps } from '../Button';
import { useIsInputLocked } from '../InputLock';

interface SubmitButtonProps<Values extends FieldValues, Submitted> extends ButtonProps {
  control: Control<Values, unknown, Submitted>;
}

/** Submits a form. It is disabled while the form is invalid, and busy while the form is being submitted. */
export function SubmitButton<Values extends FieldValues, Submitted>({
  control,
  disabled,
  ...button
}: SubmitButtonProps<Values, Submitted>) {
  const { isValid, isSubmitting } = useFormState({ control });
  const isInputLocked = useIsInputLocked();
  return (
    <Button
      variant="primary"
      size="lg"
      disabled={disabled || !isValid}
      loading={isSubmitting || isInputLocked}
      {...button}
    />
  );
}
