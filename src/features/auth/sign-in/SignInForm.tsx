import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Controller, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { api } from '@/api';
import { emailAddress } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { logError } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { AnimatedBox, Box, Button, Checkbox, ErrorText, FormInput, InputLock, Text } from '@/ui/kit';
import { CaptchaField, filledCaptcha } from '../components/CaptchaField';
import { handleSuccessfulSignIn } from './handleSuccessfulSignIn';
import { useFormSpacing } from './useFormSpacing';
import { useSignInSecurityStatus } from './useSignInSecurityStatus';

const signInFormSchema = z.object({
  email: emailAddress('signUp:emailInput.label'),
  password: z.string({ error: '' }).min(8, { error: '' }).max(15, { error: '' }),
  rememberMe: z.boolean().optional(),
});

/**
 * If no captcha is required, an incomplete code is ignored. The captcha field may still be visible with a half-typed
 * code while the user enters another address.
 */
const getSignInSchema = (captchaRequired: boolean) =>
  signInFormSchema.extend({
    captcha: captchaRequired ? filledCaptcha : filledCaptcha.optional().catch(undefined),
  });

const withCaptcha = zodResolver(getSignInSchema(true));
const withoutCaptcha = zodResolver(getSignInSchema(false));

const getSignInFormResolver = (captchaRequired: boolean) => (captchaRequired ? withCaptcha : withoutCaptcha);

type SignInValues = z.output<ReturnType<typeof getSignInSchema>>;

const NAMESPACE = 'SignInForm';
/** A sign-in can safely be repeated. Without a timeout, a dead connection would keep the user out. */
const SIGN_IN_TIMEOUT_MS = 60_000;

export function SignInForm() {
  const { t } = useTranslation('signIn');
  const { navigate } = useNavigation();
  const spacing = useFormSpacing();

  // The resolver reads this requirement from a ref, because it depends on the email address that the user types into
  // the form.
  const isCaptchaRequired = useRef(false);
  const { control, formState, getFieldState, getValues, handleSubmit, resetField } = useValidatedForm(
    (...given: Parameters<ReturnType<typeof getSignInFormResolver>>) =>
      getSignInFormResolver(isCaptchaRequired.current)(...given),
  );
  const { errors } = formState;
  const [email = '', password = '', captcha] = useWatch({ control, name: ['email', 'password', 'captcha'] });
  const security = useSignInSecurityStatus({ email, t });
  isCaptchaRequired.current = security.isCurrentEmailCaptchaRequired;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new version clears the typed code
  useEffect(() => resetField('captcha'), [security.captchaResetVersion, resetField]);

  const handleSignInPress = async (values: SignInValues) => {
    const { email, password, rememberMe = false, captcha } = values;
    const isCaptchaReady = security.isCurrentEmailCaptchaRequired && getValues('email') === email;
    try {
      const status = security.isCurrentEmailStatusFresh
        ? security.securityStatus
        : await security.resolveSecurityStatus(email);
      if (!status || status.blocked) return;
      if (status.captchaRequired && !isCaptchaReady) return;

      const answer = { captchaId: captcha?.id ?? '', captchaAnswer: captcha?.code ?? '' };
      const result = await api.def.user.user
        .signIn(email, password, answer, rememberMe, { timeout: SIGN_IN_TIMEOUT_MS })
        .finally(() => {
          if (status.captchaRequired) security.refreshCaptchaAfterSignInRequest(email);
        });
      handleSuccessfulSignIn(result);
    } catch (error) {
      const status = await security.resolveSecurityStatus(email).catch((failure) => {
        logError({ namespace: `${NAMESPACE}.resolveSecurityStatusAfterError`, errorObject: failure });
      });
      if (!status?.blocked) throw error;
      // The form itself shows the message about the block.
      logError({ namespace: NAMESPACE, errorObject: error });
    }
  };
  const signIn = useAction({ name: NAMESPACE, perform: handleSignInPress });

  const isIncomplete =
    !email ||
    !password ||
    Boolean(errors.email || errors.password) ||
    (security.isCurrentEmailCaptchaRequired && !captcha?.filled);

  return (
    <AnimatedBox flexGrow={1} justifyContent="space-between" style={spacing.form}>
      <AnimatedBox style={spacing.fields}>
        <InputLock when={signIn.isBusy}>
          <FormInput
            control={control}
            name="email"
            label={t('emailInput.label')}
            placeholder={t('emailInput.placeholder')}
            autoFocus
            autoCorrect={false}
            autoComplete="email"
            inputMode="email"
            returnKeyType="next"
            onBlur={() =>
              security.handleEmailBlurSecurityCheck(!getFieldState('email').invalid, getValues('email') ?? '')
            }
          />
          <FormInput
            control={control}
            name="password"
            label={t('passwordInput.label')}
            placeholder={t('passwordInput.placeholder')}
            isSecret
            invalid={false}
            autoComplete="current-password"
          />
          {security.shouldShowCaptcha ? (
            <CaptchaField
              key={security.captchaEmail}
              control={control}
              name="captcha"
              label={t('captcha.label')}
              placeholder={t('captcha.placeholder')}
              email={security.captchaEmail}
              refreshCount={security.captchaRefreshCount}
              onReloadCaptcha={() => resetField('captcha')}
              errorAfterBlur
            />
          ) : null}
        </InputLock>
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center" gap="s8">
          <InputLock when={signIn.isBusy}>
            <Controller
              control={control}
              name="rememberMe"
              render={({ field }) => (
                <Checkbox title={t('remember_me')} containerProps={{ gap: 's8' }} onPress={field.onChange} />
              )}
            />
          </InputLock>
          <Button
            variant="link"
            textVariant="secondary15-400"
            onPress={() => navigate(AuthStackScreens.ForgotPassword)}
          >
            {t('forgot_password')}
          </Button>
        </Box>
      </AnimatedBox>

      <AnimatedBox paddingTop="s20" paddingBottom="s8" style={spacing.footer}>
        {security.blockedMessage ? (
          <ErrorText textAlign="center" accessibilityRole="alert" message={security.blockedMessage} />
        ) : null}
        <Button
          variant="primary"
          size="lg"
          loading={signIn.isBusy}
          disabled={isIncomplete || security.isResolvingSecurityStatus || security.isCurrentEmailBlocked}
          onPress={handleSubmit(signIn.run)}
        >
          {t('signIn')}
        </Button>
        <Box flexDirection="row" flexWrap="wrap" justifyContent="center" alignItems="center" gap="s4">
          <Text variant="secondary15-400">{t('not_registered')}</Text>
          <Button
            variant="link"
            textVariant="secondary15-500"
            onPress={() => navigate(AuthStackScreens.SignUp, undefined, { pop: true })}
          >
            {t('createAccount')}
          </Button>
        </Box>
      </AnimatedBox>
    </AnimatedBox>
  );
}
