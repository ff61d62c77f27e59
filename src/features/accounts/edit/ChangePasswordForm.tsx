import type { DbMetaTypeEnumOptions } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useTranslation } from '@/i18n';
import { Box, Button, FormInput, FormNewPassword } from '@/ui/kit';
import { needsSpecialSymbol } from '../tradingPassword';
import { mt4PasswordFormResolver, mt5PasswordFormResolver } from './passwordFormResolvers';

interface ChangePasswordFormProps {
  accountPlatform: DbMetaTypeEnumOptions;
  onPasswordChange: (password: string) => Promise<void>;
}

export function ChangePasswordForm({ accountPlatform, onPasswordChange }: ChangePasswordFormProps) {
  const { t } = useTranslation('editAccount');
  const isMt5 = needsSpecialSymbol(accountPlatform);
  const { control, formState, handleSubmit, recheck } = useValidatedForm(
    isMt5 ? mt5PasswordFormResolver : mt4PasswordFormResolver,
  );

  return (
    <Box gap="s20">
      <FormNewPassword
        control={control}
        name="password"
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
        autoCorrect={false}
        label={t('repeatPasswordInput.label')}
        placeholder={t('repeatPasswordInput.placeholder')}
      />
      <Button
        variant="primary"
        size="lg"
        disabled={formState.isSubmitting}
        loading={formState.isSubmitting}
        onPress={handleSubmit(({ password }) => onPasswordChange(password))}
      >
        {t('submit')}
      </Button>
    </Box>
  );
}
