import { Controller, useWatch } from 'react-hook-form';
import type { z } from 'zod';
import { api } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useLogout } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { getUser, setUser } from '@/core/stores/userInfo';
import { analyticsLogEvent, reportFailure, setAnalyticsUserProps } from '@/core/utils';
import { syncCallsUser } from '@/features/calls';
import { useTranslation } from '@/i18n';
import { Box, Button, CountriesPickerBottomSheet, FormInput, FormNewPassword, SubmitButton } from '@/ui/kit';
import { ErrorText } from '../components/ErrorText';
import { TermsCondtionsCheckbox } from '../components/TermsCondtionsCheckbox';
import { completeSignUpFormResolver, type completeSignUpFormSchema } from './completeSignUpFormSchema';

export function CompleteSignUpForm() {
  const { t } = useTranslation('signUp');
  const [logout] = useLogout();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { control, handleSubmit, recheck } = useValidatedForm(completeSignUpFormResolver);
  const countryId = useWatch({ control, name: 'countryId' });

  const handleCompleteRegistrationSubmit = async (values: z.output<typeof completeSignUpFormSchema>) => {
    try {
      await api.user.user.completeRegistration(values);
    } catch (error) {
      reportFailure('CompleteSignUpForm', error);
      return;
    }
    setAnalyticsUserProps({ country_id: String(values.countryId) });
    analyticsLogEvent('sign_up', { country_id: values.countryId, method: user?.registrationMethod });
    syncCallsUser();
    // The overlay goes now, whatever becomes of the requests; all that was refused before is fetched anew.
    const completed = getUser();
    if (completed) setUser({ ...completed, preRegistration: false });
    queryClient.invalidateQueries();
  };

  return (
    <Box gap="s20">
      <Controller
        control={control}
        name="countryId"
        render={({ field, fieldState }) => (
          <Box gap="s4">
            <CountriesPickerBottomSheet
              label={t('countryInput.shortLabel')}
              placeholder={t('countryInput.placeholder')}
              onCountrySelect={({ id }) => field.onChange(id)}
            />
            <ErrorText message={fieldState.error?.message} />
          </Box>
        )}
      />
      <FormNewPassword
        control={control}
        name="password"
        label={t('passwordInput.label')}
        placeholder={t('passwordInput.placeholder')}
        allowedSpecialSymbolsOnly
        onChangeText={() => recheck('repeatPassword')}
      />
      <FormInput
        control={control}
        name="repeatPassword"
        label={t('repeatPasswordInput.label')}
        placeholder={t('repeatPasswordInput.placeholder')}
        isSecret
        autoCorrect={false}
      />
      <Controller
        control={control}
        name="acceptTermsConditions"
        render={({ field }) => (
          <TermsCondtionsCheckbox countryId={countryId} onTermsConditonsPress={field.onChange} />
        )}
      />
      <SubmitButton control={control} onPress={handleSubmit(handleCompleteRegistrationSubmit)}>
        {t('submit')}
      </SubmitButton>
      <Button alignSelf="center" onPress={() => logout()}>
        {t('settings:logout')}
      </Button>
    </Box>
  );
}
