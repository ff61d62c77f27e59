import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { z } from 'zod';
import { api } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { isConnectionFailure } from '@/core/http/isConnectionFailure';
import type { AuthStackParams } from '@/core/navigation/params';
import { AuthStackScreens } from '@/core/navigation/routes';
import { processError } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FormNewPassword, SubmitButton } from '@/ui/kit';
import { FormPage } from '../components/FormPage';
import { ScreenTitle } from '../components/ScreenTitle';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';
import { newPasswordFormResolver, type newPasswordFormSchema } from './newPasswordFormSchema';

/** Opened by the link of the recovery mail. */
export function NewPasswordSettingScreen() {
  const { id, secret } = useRoute<RouteProp<AuthStackParams, 'NewPasswordSettingScreen'>>().params;
  const { t } = useTranslation('forgotPassword');
  const navigation = useNavigation<NativeStackNavigationProp<AuthStackParams>>();
  const { control, handleSubmit } = useValidatedForm(newPasswordFormResolver);

  // A link serves once, so there is no way back to it from its result.
  const showResult = (status: 'success' | 'error') =>
    navigation.replace(AuthStackScreens.PasswordResetResult, { status });

  const setPassword = async ({ password }: z.output<typeof newPasswordFormSchema>) => {
    try {
      await api.user.user.setPassword(Number.parseInt(id, 10), secret, password);
      showResult('success');
    } catch (error) {
      if (isConnectionFailure(error)) processError(error);
      else showResult('error');
    }
  };

  return (
    <FormPage>
      <ForgotPasswordHeader />
      <ScreenTitle title={t('newPasswordSetting.title')} subtitle={t('newPasswordSetting.subtitle')} />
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
        <SubmitButton control={control} onPress={handleSubmit(setPassword)}>
          {t('forgotPassword.submit')}
        </SubmitButton>
      </Box>
    </FormPage>
  );
}
