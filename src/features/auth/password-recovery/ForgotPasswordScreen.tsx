import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { z } from 'zod';
import { api } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { AuthStackScreens } from '@/core/navigation/routes';
import { reportFailure } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, FormInput, LoadingOverlay, SubmitButton } from '@/ui/kit';
import { CaptchaField } from '../components/CaptchaField';
import { FormPage } from '../components/FormPage';
import { ScreenTitle } from '../components/ScreenTitle';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';
import { forgotPasswordResolver, type forgotPasswordSchema } from './forgotPasswordSchema';

export function ForgotPasswordScreen() {
  const { t } = useTranslation('forgotPassword');
  const { navigate } = useNavigation();
  const [captchaRefreshCount, setCaptchaRefreshCount] = useState(0);
  const { control, formState, handleSubmit, reset, resetField } = useValidatedForm(forgotPasswordResolver);

  const sendLink = async ({ email, captcha }: z.output<typeof forgotPasswordSchema>) => {
    try {
      const answer = { captchaId: captcha.id, captchaAnswer: captcha.code };
      await api.user.user.sendRecoveryPasswordLink(email, answer);
      reset();
      navigate(AuthStackScreens.CheckYourEmail, { email });
    } catch (error) {
      reportFailure('ForgotPasswordScreen', error);
    } finally {
      setCaptchaRefreshCount((count) => count + 1);
    }
  };

  return (
    <>
      <FormPage bottomOffset={300}>
        <ForgotPasswordHeader />
        <ScreenTitle title={t('forgotPassword.title')} subtitle={t('forgotPassword.subtitle')} />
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
        <Box gap="s20" paddingVertical="s20">
          <SubmitButton control={control} onPress={handleSubmit(sendLink)}>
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
      <LoadingOverlay isVisible={formState.isSubmitting} />
    </>
  );
}
