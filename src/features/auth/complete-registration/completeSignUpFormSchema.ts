/*
 * Defines what a completed sign-up form must contain and wraps the rules in a resolver for
 * react-hook-form. The rules of the single fields come first, then the comparison of the two
 * passwords.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { newPassword, requiredNumber, requiredText } from '@/core/forms/rules';
import { translate } from '@/i18n';

const shouldMatch = () =>
  translate('common:forms.errors.fields_should_match', {
    firstField: translate('signUp:repeatPasswordInput.label'),
    secondField: translate('signUp:passwordInput.label'),
  });

/**
 * A differing repeat gets its error on `repeatPassword`. An empty one skips the comparison, so no
 * mismatch is reported before the user has typed there.
 */
export const completeSignUpFormSchema = z
  .object({
    countryId: requiredNumber('signUp:countryInput.shortLabel'),
    password: newPassword,
    repeatPassword: requiredText('signUp:repeatPasswordInput.label'),
    acceptTermsConditions: z.literal(true),
  })
  .refine(({ password, repeatPassword }) => password === repeatPassword, {
    path: ['repeatPassword'],
    error: shouldMatch,
    // The form is judged while it is filled in, and the terms come last.
    when: ({ value }) => Boolean((value as { repeatPassword?: string }).repeatPassword),
  });

export const completeSignUpFormResolver = zodResolver(completeSignUpFormSchema);
