/*
 * Collects the country, a password and the accepted terms from a user who is already signed in,
 * and sends them to complete the registration. The schema validates the values, `handleSubmit`
 * passes them to `completion` once they are valid, and success updates analytics, calls, the
 * stored user and the queries in that order. The chosen country also decides which terms the
 * checkbox links to. Logging out is the other way to leave the form.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { Controller, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { api } from '@/api';
import { newPassword, requiredNumber, requiredText } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction, useLogout } from '@/core/hooks';
import { invalidateMatching } from '@/core/http/queryClient';
import { getUser, setUser } from '@/core/stores/userInfo';
import { analyticsLogEvent, setAnalyticsUserProps } from '@/core/utils';
import { syncCallsUser } from '@/features/calls';
import { translate, useTranslation } from '@/i18n';
import {
  Box,
  Button,
  CountriesPickerBottomSheet,
  ErrorText,
  FormInput,
  FormNewPassword,
  InputLock,
  SubmitButton,
} from '@/ui/kit';
import { TermsCondtionsCheckbox } from '../components/TermsCondtionsCheckbox';

/**
 * A function rather than a text, so the message is translated when the error arises and not when
 * the module is loaded, before the language may be set.
 */
const shouldMatch = () =>
  translate('common:forms.errors.fields_should_match', {
    firstField: translate('signUp:repeatPasswordInput.label'),
    secondField: translate('signUp:passwordInput.label'),
  });

/**
 * `z.literal(true)` refuses both false and a missing value, so the terms must be actively
 * accepted. `path` puts the mismatch on the repeated password; without it the error would belong
 * to the whole form and no field would show it. With an empty repeat, `when` is false and no
 * mismatch is reported.
 */
const completeSignUpFormSchema = z
  .object({
    countryId: requiredNumber('signUp:countryInput.shortLabel'),
    password: newPassword,
    repeatPassword: requiredText('signUp:repeatPasswordInput.label'),
    acceptTermsConditions: z.literal(true),
  })
  .refine(({ password, repeatPassword }) => password === repeatPassword, {
    path: ['repeatPassword'],
    error: shouldMatch,
    // By default, zod 4.6 skips this check while another value is missing. The terms are accepted last, so the user
    // would see the mismatch too late.
    when: ({ value }) => Boolean((value as { repeatPassword?: string }).repeatPassword),
  });

const completeSignUpFormResolver = zodResolver(completeSignUpFormSchema);

export function CompleteSignUpForm() {
  const { t } = useTranslation('signUp');
  const [logout] = useLogout();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  // The match depends on two fields. Changing the password after both were equal makes the
  // untouched repeat wrong, so the password input asks for a recheck of `repeatPassword` on every
  // change.
  const { control, handleSubmit, recheck, trigger } = useValidatedForm(completeSignUpFormResolver);
  // Watched so that a newly chosen country renders the checkbox again with its terms. It is
  // undefined until a country is chosen.
  const countryId = useWatch({ control, name: 'countryId' });

  const completion = useAction({
    name: 'CompleteSignUpForm',
    // The values have the output type of the schema, so this must be reached through
    // `handleSubmit`, which validates first.
    perform: (values: z.output<typeof completeSignUpFormSchema>) =>
      api.user.user.completeRegistration(values),
    invalidates: [api.def.user.user.getCurrentUserInfoUrl],
    onSuccess: (_, values) => {
      setAnalyticsUserProps({ country_id: String(values.countryId) });
      // `method` is undefined if the user query has no data at this moment; the event is sent all
      // the same.
      analyticsLogEvent('sign_up', { country_id: values.countryId, method: user?.registrationMethod });
      syncCallsUser();
      // Changing the stored user closes the overlay immediately, even if the refetch fails. All queries are
      // refetched, because the backend has refused some of them until now.
      const completed = getUser();
      // Without a stored user there is nothing to update. Otherwise a new object is stored, which
      // keeps the other fields and clears just the flag.
      if (completed) setUser({ ...completed, preRegistration: false });
      invalidateMatching();
    },
  });

  // The lock covers the fields and the submit button. The logout button lies outside it, so a
  // running request does not lock the user in.
  return (
    <Box gap="s20">
      <InputLock when={completion.isBusy}>
        <Controller
          control={control}
          name="countryId"
          render={({ field, fieldState }) => (
            <Box gap="s4">
              <CountriesPickerBottomSheet
                label={t('countryInput.shortLabel')}
                placeholder={t('countryInput.placeholder')}
                hint={fieldState.error?.message}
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
          autoComplete="new-password"
        />
        <Controller
          control={control}
          name="acceptTermsConditions"
          render={({ field }) => (
            <TermsCondtionsCheckbox
              countryId={countryId}
              onTermsConditonsPress={(accepted) => {
                // The new value must be set before `trigger` runs, or the validation would still
                // judge the old state of the checkbox.
                field.onChange(accepted);
                // The terms come last. A field that was passed over shows no error until it is validated.
                trigger();
              }}
            />
          )}
        />
        <SubmitButton control={control} onPress={handleSubmit(completion.run)}>
          {t('submit')}
        </SubmitButton>
      </InputLock>
      <Button alignSelf="center" onPress={() => logout()}>
        {t('settings:logout')}
      </Button>
    </Box>
  );
}
