import { useNavigation } from '@react-navigation/native';
import { getLocales } from 'expo-localization';
import { useState } from 'react';
import { Controller, useWatch } from 'react-hook-form';
import { api, type Country } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import {
  Box,
  Checkbox,
  CountriesPickerBottomSheet,
  ErrorText,
  FormInput,
  FormNewPassword,
  InputLock,
  PhoneInput,
  SubmitButton,
  Text,
} from '@/ui/kit';
import { CaptchaField } from '../components/CaptchaField';
import { TermsCondtionsCheckbox } from '../components/TermsCondtionsCheckbox';
import { register, signUpFormResolver } from './register';

export function SignUpForm() {
  const { t } = useTranslation('signUp');
  const { navigate } = useNavigation();
  const { control, handleSubmit, resetField, setValue, trigger } = useValidatedForm(signUpFormResolver, {
    phoneNumber: {},
    hubSpotMarketingConsent: true,
  });
  const countryId = useWatch({ control, name: 'countryId' });
  const homeCountryId = useHomeCountryId();
  /** Can differ from the country of residence, because not everybody has a phone number from there. */
  const [phoneCountryId, setPhoneCountryId] = useState<number>();
  const [phoneField, setPhoneField] = useState(0);
  const [captchaRefreshCount, setCaptchaRefreshCount] = useState(0);
  const [termsAccepted, setTermsAccepted] = useState(false);

  const chooseCountry = ({ id, name }: Country) => {
    setValue('country', name);
    setValue('countryId', id, { shouldValidate: true });
    setPhoneCountryId(id);
    // The phone field starts with the home country, and the user may have typed a number before the list of countries
    // was loaded.
    if (phoneCountryId === undefined && id === homeCountryId) return;
    setPhoneField((field) => field + 1);
    resetField('phoneNumber');
    // After `resetField`, react-hook-form 7.94 can still report the form as valid. `trigger` validates all fields, but
    // shows an error for the emptied phone number only if the user has already been through the whole form.
    trigger(termsAccepted ? undefined : 'countryId');
  };

  const registration = useAction({
    name: 'SignUpForm',
    perform: register,
    advice: true,
    lookUp: { label: t('signIn:signIn'), open: () => navigate(AuthStackScreens.SignIn) },
    onFailure: () => setCaptchaRefreshCount((count) => count + 1),
  });

  return (
    <InputLock when={registration.isBusy}>
      <Box gap="s20" marginTop="s30" flexGrow={1}>
        <Controller
          control={control}
          name="countryId"
          render={({ fieldState }) => (
            <Box gap="s4">
              <CountriesPickerBottomSheet
                label={t('countryInput.label')}
                placeholder={t('countryInput.placeholder')}
                hint={fieldState.error?.message}
                // Only until a country is chosen, because the picker selects it again whenever the list changes.
                selectedCountryId={countryId === undefined ? homeCountryId : undefined}
                onCountrySelect={chooseCountry}
              />
              <ErrorText message={fieldState.error?.message} />
            </Box>
          )}
        />
        <Box gap="s4">
          <FormInput
            control={control}
            name="email"
            label={t('emailInput.label')}
            placeholder={t('emailInput.placeholder')}
            autoCorrect={false}
            autoComplete="email"
            inputMode="email"
          />
          <Text variant="secondary13-400">{t('emailInput.hint')}</Text>
        </Box>
        <FormNewPassword
          control={control}
          name="password"
          placeholder={t('passwordInput.placeholder')}
          showPasswordComplexity
          allowedSpecialSymbolsOnly
        />
        <FormInput
          control={control}
          name="fullName"
          label={t('fullNameInput.label')}
          placeholder={t('fullNameInput.placeholder')}
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="name"
        />
        <Controller
          control={control}
          name="phoneNumber"
          render={({ field, fieldState }) => (
            <PhoneInput
              // `resetField` clears the number in the form, but not the text in the input. The new key remounts the
              // input.
              key={phoneField}
              label={t('phoneNumberInput.label')}
              placeholder={t('phoneNumberInput.placeholder')}
              selectedCountryId={phoneCountryId}
              onCountrySelect={({ id }) => setPhoneCountryId(id)}
              onChangePhone={(phoneCode, nationalNumber) => field.onChange({ phoneCode, nationalNumber })}
              onBlur={field.onBlur}
              invalid={fieldState.invalid}
              errorText={fieldState.error}
            />
          )}
        />
        <CaptchaField
          control={control}
          name="captcha"
          label={t('captcha.label')}
          placeholder={t('captcha.placeholder')}
          refreshCount={captchaRefreshCount}
          onReloadCaptcha={() => resetField('captcha')}
        />
        <TermsCondtionsCheckbox
          countryId={countryId}
          onTermsConditonsPress={(accepted) => {
            setTermsAccepted(accepted);
            // The terms come last. A field that was passed over shows no error until it is validated.
            trigger();
          }}
        />
        <Controller
          control={control}
          name="hubSpotMarketingConsent"
          render={({ field }) => (
            <Checkbox
              initialValue
              containerProps={{ gap: 's12' }}
              onPress={field.onChange}
              textComponent={
                <Text variant="secondary15-400" flex={1}>
                  {t('hubspotContentConfirmation')}
                </Text>
              }
            />
          )}
        />
      </Box>
      <Box paddingVertical="s20">
        <SubmitButton control={control} disabled={!termsAccepted} onPress={handleSubmit(registration.run)}>
          {t('submit')}
        </SubmitButton>
      </Box>
    </InputLock>
  );
}

/**
 * Returns the id of the country that is set as the device's region. Returns `undefined` while the countries are
 * loading and if the list lacks this country.
 */
function useHomeCountryId(): number | undefined {
  const { data } = api.guest.country.useGetSnapshotQuery();
  const region = getLocales()[0]?.regionCode;
  return data?.countries.find(({ alfa2 }) => alfa2 === region)?.id;
}
