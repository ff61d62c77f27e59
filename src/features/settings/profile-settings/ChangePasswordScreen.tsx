import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { z } from 'zod';
import { api } from '@/api';
import { newPassword, requiredText } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { translate, useTranslation } from '@/i18n';
import { Box, Button, FormInput, FormNewPassword, FormPage, InputLock } from '@/ui/kit';
import { RV } from '@/ui/theme';

const NEW_LABEL = 'settings:changePassword.newPasswordInput.label';
const CONFIRM_LABEL = 'settings:changePassword.confirmNewPasswordInput.label';

/** The confirmation needs no password rules of its own, because it must equal the new password. */
const changePasswordSchemaType = z
  .object({
    oldPassword: requiredText('settings:changePassword.currentPasswordInput.label'),
    newPassword,
    confirmNewPassword: requiredText(CONFIRM_LABEL),
  })
  .refine(({ newPassword, confirmNewPassword }) => !newPassword || newPassword === confirmNewPassword, {
    path: ['confirmNewPassword'],
    error: () =>
      translate('common:forms.errors.fields_should_match', {
        firstField: translate(CONFIRM_LABEL),
        secondField: translate(NEW_LABEL),
      }),
  });

const resolver = zodResolver(changePasswordSchemaType);
const EMPTY = { oldPassword: '', newPassword: '', confirmNewPassword: '' };

export function ChangePasswordScreen() {
  const { t } = useTranslation('settings');
  return (
    <FormPage title={t('changePassword.title')} backgroundColor="mainBackground" bottomOffset={RV(90)}>
      <ChangePasswordForm />
    </FormPage>
  );
}

function ChangePasswordForm() {
  const { t } = useTranslation('settings');
  const navigation = useNavigation();
  const { control, handleSubmit, recheck } = useValidatedForm(resolver, EMPTY);
  const change = useAction({
    name: 'ChangePasswordForm',
    perform: ({ oldPassword, newPassword }: typeof EMPTY) =>
      api.user.user.changePassword(oldPassword, newPassword),
    advice: true,
    // The user must learn which password is valid, even if they have left the screen.
    doneText: t('forgotPassword:passwordResetResult.success.title'),
    onward: () => navigation.goBack(),
  });

  return (
    <InputLock when={change.isBusy}>
      <Box flexGrow={1} gap="s20" marginTop="s20">
        <FormInput
          control={control}
          name="oldPassword"
          label={t('changePassword.currentPasswordInput.label')}
          placeholder={t('changePassword.currentPasswordInput.placeholder')}
          isSecret
          autoComplete="current-password"
        />
        <FormNewPassword
          control={control}
          name="newPassword"
          label={t(NEW_LABEL)}
          placeholder={t('changePassword.newPasswordInput.placeholder')}
          containerProps={{ marginBottom: 's8' }}
          allowedSpecialSymbolsOnly
          onChangeText={() => recheck('confirmNewPassword')}
        />
        <FormInput
          control={control}
          name="confirmNewPassword"
          label={t(CONFIRM_LABEL)}
          placeholder={t('changePassword.confirmNewPasswordInput.placeholder')}
          isSecret
          autoComplete="new-password"
        />
      </Box>
      <Button
        variant="primary"
        size="lg"
        marginVertical="s20"
        loading={change.isBusy}
        onPress={handleSubmit((values) => change.run(values))}
      >
        {t('changePassword.submit')}
      </Button>
    </InputLock>
  );
}
