import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { z } from 'zod';
import { api } from '@/api';
import { emailAddress } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, FormInput, FormPage, InputLock, LoadingOverlay, SubmitButton } from '@/ui/kit';
import { CaptchaField, filledCaptcha } from '../components/CaptchaField';
import { ScreenTitle } from '../components/ScreenTitle';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';

const forgotPasswordSchema = z.object({
  email: emailAddress('signUp:emailInput.label'),
  captcha: filledCaptcha,
});

const forgotPasswordResolver = zodResolver(forgotPasswordSchema);

export function ForgotPasswordScreen() {
  const { t } = useTranslation('forgotPassword');
  const { navigate } = useNavigation();
  const [captchaRefreshCount, setCaptchaRefreshCount] = useState(0);
  const { control, getValues, handleSubmit, reset, resetField } = useValidatedForm(forgotPasswordResolver);

  const sendLink = useAction({
    name: 'ForgotPasswordScreen',
    perform: ({ email, captcha }: z.output<typeof forgotPasswordSchema>) =>
      api.user.user
        .sendRecoveryPasswordLink(email, { captchaId: captcha.id, captchaAnswer: captcha.code })
        .finally(() => setCaptchaRefreshCount((count) => count + 1)),
    // After a long silence the user may have entered another address.
    onSuccess: (_, { email }) => {
      if (getValues('email') === email) reset();
    },
    onward: (_, { email }) => navigate(AuthStackScreens.CheckYourEmail, { email }),
  });

  return (
    <>
      <FormPage bottomOffset={300}>
        <ForgotPasswordHeader />
        <ScreenTitle title={t('forgotPassword.title')} subtitle={t('forgotPassword.subtitle')} />
        <InputLock when={sendLink.isBusy}>
          <Box gap="s24" marginTop="s30" flexGrow={1}>
            <FormInput
              control={control}
              name="email"
              label={t('forgotPassword.emailInput.label')}
              placeholder={t('forgotPassword.emailInput.placeholder')}
              autoCorrect={false}
              autoComplete="email"
              inputMode="email"
            />
            <CaptchaField
              control={control}
              name="captcha"
              label={t('signUp:captcha.label')}
              placeholder={t('signUp:captcha.placeholder')}
              refreshCount={captchaRefreshCount}
              onReloadCaptcha={() => resetField('captcha')}
            />
          </Box>
        </InputLock>
        <Box gap="s20" paddingVertical="s20">
          <SubmitButton control={control} loading={sendLink.isBusy} onPress={handleSubmit(sendLink.run)}>
            {t('forgotPassword.submit')}
          </SubmitButton>
          <Button
            variant="link"
            alignSelf="center"
            onPress={() => navigate(AuthStackScreens.SignIn, undefined, { pop: true })}
          >
            {t('forgotPassword.signIn')}
          </Button>
        </Box>
      </FormPage>
      <LoadingOverlay isVisible={sendLink.isBusy} />
    </>
  );
}
