/*
 * Connects a captcha input to a form field and supplies the rule that such a field can be
 * validated with. The form holds an object with the code, its id and whether it is complete; the
 * input is given just the code, and its changes are stored as they come.
 */
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { z } from 'zod';
import { translate } from '@/i18n';
import { Box, Captcha, type CaptchaProps, ErrorText, Text } from '@/ui/kit';

/**
 * Used for a missing value as well as for an incomplete code, so both read the same.
 */
const message = () => translate('common:forms.errors.field_required', { field: 'Captcha' });

/** Requires a captcha value with a complete code. */
export const filledCaptcha = z
  .object({ code: z.string(), id: z.string(), filled: z.boolean() }, { error: message })
  .refine(({ filled }) => filled, { error: message });

interface CaptchaFieldProps<Values extends FieldValues, Submitted>
  extends Pick<CaptchaProps, 'placeholder' | 'refreshCount' | 'onReloadCaptcha'> {
  control: Control<Values, unknown, Submitted>;
  name: FieldPath<Values>;
  label: string;
  /** The email address for which the captcha is requested. */
  email?: string;
  /** Shows no error until the field has lost the focus once. */
  errorAfterBlur?: boolean;
}

export function CaptchaField<Values extends FieldValues, Submitted>({
  control,
  name,
  label,
  email = '',
  errorAfterBlur = false,
  ...captcha
}: CaptchaFieldProps<Values, Submitted>) {
  const { field, fieldState } = useController({ control, name });
  // With `errorAfterBlur`, an invalid field that is still untouched shows nothing, and the first
  // blur reveals the error. Without it, an error shows as soon as the field is invalid. `onBlur`
  // must reach the input for this to work.
  const isRefused = fieldState.invalid && (fieldState.isTouched || !errorAfterBlur);
  const message = isRefused ? fieldState.error?.message : undefined;

  return (
    <Box gap="s4">
      <Text variant="secondary14-400" marginBottom="s4">
        {label}
      </Text>
      <Captcha
        email={email}
        value={field.value?.code ?? ''}
        invalid={isRefused}
        accessibilityHint={message}
        onEnterCaptcha={field.onChange}
        onBlur={field.onBlur}
        {...captcha}
      />
      <ErrorText message={message} />
    </Box>
  );
}
