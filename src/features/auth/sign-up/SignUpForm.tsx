import { getLocales } from 'expo-localization';
import { useState } from 'react';
import { Controller, useWatch } from 'react-hook-form';
import { api, type Country } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import {
  Box,
  Checkbox,
  CountriesPickerBottomSheet,
  FormInput,
  FormNewPassword,
  PhoneInput,
  Standstill,
  SubmitButton,
  Text,
} from '@/ui/kit';
import { CaptchaField } from '../components/CaptchaField';
import { TermsCondtionsCheckbox } from '../components/TermsCondtionsCheckbox';
import { register, signUpFormResolver } from './register';

export function SignUpForm() {
  const { t } = useTranslation('signUp');
  const { control, handleSubmit, resetField, setValue, trigger } = useValidatedForm(signUpFormResolver, {
    phoneNumber: {},
    hubSpotMarketingConsent: true,
  });
  const countryId = useWatch({ control, name: 'countryId' });
  const homeCountryId = useHomeCountryId();
  /** May differ from the country of residence: not everybody has a phone number from there. */
  const [phoneCountryId, setPhoneCountryId] = useState<number>();
  const [phoneField, setPhoneField] = useState(0);
  const [captchaRefreshCount, setCaptchaRefreshCount] = useState(0);
  const [termsAccepted, setTermsAccepted] = useState(false);

  const chooseCountry = ({ id, name }: Country) => {
    setValue('country', name);
    setValue('countryId', id, { shouldValidate: true });
    setPhoneCountryId(id);
    // The phone field has stood on it from the start, and a number may be there before the list of countries is.
    if (phoneCountryId === undefined && id === homeCountryId) return;
    setPhoneField((field) => field + 1);
    resetField('phoneNumber');
    // Judges the whole form again without marking the emptied number, which a reset alone does not.
    trigger('countryId');
  };

  const registration = useAction({
    name: 'SignUpForm',
    perform: register,
    onFailure: () => setCaptchaRefreshCount((count) => count + 1),
  });

  return (
    <Standstill when={registration.isBusy}>
      <Box gap="s20" marginTop="s30" flexGrow={1}>
        <CountriesPickerBottomSheet
          label={t('countryInput.label')}
          placeholder={t('countryInput.placeholder')}
          selectedCountryId={homeCountryId}
          onCountrySelect={chooseCountry}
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
              // A country of residence empties the form's number, and a new field its own.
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
        <TermsCondtionsCheckbox countryId={countryId} onTermsConditonsPress={setTermsAccepted} />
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
    </Standstill>
  );
}

/** The country that the phone is set to, once the list of countries is there and if it stands on it. */
function useHomeCountryId(): number | undefined {
  const { data } = api.guest.country.useGetSnapshotQuery();
  const region = getLocales()[0]?.regionCode;
  return data?.countries.find(({ alfa2 }) => alfa2 === region)?.id;
}
