import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { DbMetaTypeEnumOptions } from '@/api';
import { requiredText } from '@/core/forms/rules';
import { translate } from '@/i18n';
import { tradingPassword } from '../tradingPassword';

const passwordFormResolver = (platform: DbMetaTypeEnumOptions, mismatch: () => string) =>
  zodResolver(
    z
      .object({
        password: tradingPassword(platform),
        repeatPassword: requiredText('signUp:repeatPasswordInput.label'),
      })
      .refine(({ password, repeatPassword }) => password === repeatPassword, {
        path: ['repeatPassword'],
        error: mismatch,
      }),
  );

export const mt4PasswordFormResolver = passwordFormResolver(
  DbMetaTypeEnumOptions.meta4,
  () => "Passwords don't match",
);

export const mt5PasswordFormResolver = passwordFormResolver(DbMetaTypeEnumOptions.meta5, () =>
  translate('common:forms.errors.passwords_should_match'),
);
