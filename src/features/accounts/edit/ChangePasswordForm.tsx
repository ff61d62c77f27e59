import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { DbMetaTypeEnumOptions } from '@/api';
import { requiredText } from '@/core/forms/rules';
import { needsSpecialSymbol, tradingPassword } from '@/core/forms/tradingPassword';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { translate, useTranslation } from '@/i18n';
import { Box, Button, FormInput, FormNewPassword, useIsInputLocked } from '@/ui/kit';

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

const mt4PasswordFormResolver = passwordFormResolver(
  DbMetaTypeEnumOptions.meta4,
  () => "Passwords don't match",
);

const mt5PasswordFormResolver = passwordFormResolver(DbMetaTypeEnumOptions.meta5, () =>
  translate('common:forms.errors.passwords_should_match'),
);

interface ChangePasswordFormProps {
  accountPlatform: DbMetaTypeEnumOptions;
  onPasswordChange: (password: string) => Promise<unknown>;
}

export function ChangePasswordForm({ accountPlatform, onPasswordChange }: ChangePasswordFormProps) {
  const { t } = useTranslation('editAccount');
  const isMt5 = needsSpecialSymbol(accountPlatform);
  const isBusy = useIsInputLocked();
  const { control, handleSubmit, recheck } = useValidatedForm(
    isMt5 ? mt5PasswordFormResolver : mt4PasswordFormResolver,
  );

  return (
    <Box gap="s20">
      <FormNewPassword
        control={control}
        name="password"
        autoComplete="off"
        label={t('newPasswordInput.label')}
        placeholder={t('newPasswordInput.placeholder')}
        returnKeyType="done"
        enableSpecialCharacterRule={isMt5}
        onChangeText={() => recheck('repeatPassword')}
      />
      <FormInput
        control={control}
        name="repeatPassword"
        isSecret
        label={t('repeatPasswordInput.label')}
        placeholder={t('repeatPasswordInput.placeholder')}
      />
      <Button
        variant="primary"
        size="lg"
        disabled={isBusy}
        loading={isBusy}
        onPress={handleSubmit(({ password }) => onPasswordChange(password))}
      >
        {t('submit')}
      </Button>
    </Box>
  );
}
