import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { z } from 'zod';
import { api } from '@/api';
import { newPassword } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction, useParams } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, FormNewPassword, FormPage, InputLock, SubmitButton } from '@/ui/kit';
import { ScreenTitle } from '../components/ScreenTitle';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';

const newPasswordFormSchema = z.object({ password: newPassword });

const newPasswordFormResolver = zodResolver(newPasswordFormSchema);

/** Opened by the link in the recovery email. */
export function NewPasswordSettingScreen() {
  const { id, secret } = useParams('NewPasswordSetting');
  const { t } = useTranslation('forgotPassword');
  const navigation = useNavigation();
  const { control, handleSubmit } = useValidatedForm(newPasswordFormResolver);

  // The link can be used only once, so the user must not go back to this screen, or to the one that tells them to
  // open the link.
  const showResult = (status: 'success' | 'error') =>
    navigation.reset({
      index: 1,
      routes: [
        { name: AuthStackScreens.Welcome },
        { name: AuthStackScreens.PasswordResetResult, params: { status } },
      ],
    });

  const setPassword = useAction({
    name: 'NewPasswordSettingScreen',
    key: id,
    perform: ({ password }: z.output<typeof newPasswordFormSchema>) =>
      api.user.user.setPassword(Number.parseInt(id, 10), secret, password),
    advice: true,
    lookUp: { label: t('forgotPassword.signIn'), open: () => navigation.navigate(AuthStackScreens.SignIn) },
    doneText: t('passwordResetResult.success.title'),
    onward: () => showResult('success'),
    onFailure: (_, { isHere, isUncertain }) => {
      // The backend refuses a link that has been used, so the refusal may mean that the password has been changed.
      if (!isHere || isUncertain) return false;
      showResult('error');
      return true;
    },
  });

  return (
    <FormPage>
      <ForgotPasswordHeader />
      <ScreenTitle title={t('newPasswordSetting.title')} subtitle={t('newPasswordSetting.subtitle')} />
      <InputLock when={setPassword.isBusy}>
        <Box marginTop="s30" flexGrow={1}>
          <FormNewPassword
            control={control}
            name="password"
            placeholder={t('newPasswordSetting.newPasswordInput.placeholder')}
            showPasswordComplexity
            allowedSpecialSymbolsOnly
          />
        </Box>
        <Box paddingVertical="s20">
          <SubmitButton control={control} onPress={handleSubmit(setPassword.run)}>
            {t('forgotPassword.submit')}
          </SubmitButton>
        </Box>
      </InputLock>
    </FormPage>
  );
}
