import { zodResolver } from '@hookform/resolvers/zod';
import { Controller } from 'react-hook-form';
import { z } from 'zod';
import { api, type GlobxpayLookups, type GlobxpayRegistration } from '@/api';
import { requiredLine, requiredText } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { getUser } from '@/core/stores/userInfo';
import { dateKit } from '@/core/utils';
import { type TextKey, translate, useTranslation } from '@/i18n';
import { DatePickerInput, type DatePickerInputProps, FormInput, Select, Text } from '@/ui/kit';
import type { PaymentType } from '../../payment';
import { PaymentScreenContainer } from '../../wizard/PaymentScreenContainer';

const YOUNGEST = 18;
const OLDEST = 100;

const OWN = 'paymentSystems:globXPay';

/** The label and the placeholder of each field. */
const CAPTIONS = {
  firstNameEn: [`${OWN}.name.firstEnLabel`, `${OWN}.name.firstEnPlaceholder`],
  secondNameEn: [`${OWN}.name.secondEnLabel`, `${OWN}.name.secondEnPlaceholder`],
  lastNameEn: [`${OWN}.name.lastEnLabel`, `${OWN}.name.lastEnPlaceholder`],
  phoneNumber: ['personalDetails:enterPhoneInput.label', 'personalDetails:enterPhoneNumber'],
  password: ['signUp:passwordInput.label', 'signUp:passwordInput.placeholder'],
  nationalityCode: [`${OWN}.nationality.title`, `${OWN}.nationality.placeholder`],
  firstNameAr: [`${OWN}.name.firstArLabel`, `${OWN}.name.firstArPlaceholder`],
  secondNameAr: [`${OWN}.name.secondArLabel`, `${OWN}.name.secondArPlaceholder`],
  lastNameAr: [`${OWN}.name.lastArLabel`, `${OWN}.name.lastArPlaceholder`],
  birthDate: ['personalDetails:birthdayInput.label', 'personalDetails:birthdayInput.placeholder'],
  genderId: ['personalDetails:genderInput.label', 'personalDetails:genderInput.label'],
  identityTypId: [`${OWN}.identityTypId.title`, `${OWN}.identityTypId.placeholder`],
  idNumber: [
    'paymentSystems:ebanx.document_number.label',
    'paymentSystems:ebanx.document_number.placeholder',
  ],
  identificationExpiryDate: [`${OWN}.identificationExpiryDate`, `${OWN}.identificationExpiryDate`],
} as const satisfies Record<keyof GlobxpayRegistration, readonly [TextKey, TextKey]>;

type Name = keyof typeof CAPTIONS;

const required = (name: Name) => requiredText(CAPTIONS[name][0]);
const typedLine = (name: Name) => requiredLine(CAPTIONS[name][0]);
const saying = (message: TextKey) => ({ error: () => translate(message) });
const arabicName = (name: Name) =>
  typedLine(name).regex(/^[\u0621-\u064Aa-zA-Z\s']+$/, saying(`${OWN}.formError.arLetters`));

/** Without its time, the date is the same day in every time zone. */
const isOfAge = (birthDate: string) => dateKit().diff(dateKit(birthDate.slice(0, 10)), 'year') >= YOUNGEST;

const resolver = zodResolver(
  z.object({
    firstNameEn: typedLine('firstNameEn'),
    secondNameEn: typedLine('secondNameEn'),
    lastNameEn: typedLine('lastNameEn'),
    phoneNumber: typedLine('phoneNumber').regex(/^\+?\d{2,20}$/, saying(`${OWN}.formError.phone`)),
    password: required('password'),
    nationalityCode: required('nationalityCode'),
    firstNameAr: arabicName('firstNameAr'),
    secondNameAr: arabicName('secondNameAr'),
    lastNameAr: arabicName('lastNameAr'),
    birthDate: required('birthDate').refine(isOfAge, saying('common:forms.errors.age_restriction')),
    genderId: required('genderId').transform(Number),
    identityTypId: required('identityTypId').transform(Number),
    idNumber: typedLine('idNumber'),
    identificationExpiryDate: required('identificationExpiryDate'),
  }),
);

function fromProfile() {
  const user = getUser();
  const [first, last] = [user?.firstName ?? '', user?.lastName ?? ''];
  return {
    firstNameEn: first,
    firstNameAr: first,
    lastNameEn: last,
    lastNameAr: last,
    phoneNumber: user?.phone ?? '',
  };
}

const captionsOf = (name: Name) => ({
  label: translate(CAPTIONS[name][0]),
  placeholder: translate(CAPTIONS[name][1]),
});

const yearsAgo = (years: number) => dateKit().subtract(years, 'year').toDate();

export function GlobXPayRegistrationForm({ type, lookups }: { type: PaymentType; lookups: GlobxpayLookups }) {
  const { t } = useTranslation('paymentSystems');
  const { control, handleSubmit } = useValidatedForm<Record<Name, string>, GlobxpayRegistration>(
    resolver,
    fromProfile(),
  );

  const register = useAction({
    name: 'GlobXPayRegistrationForm',
    perform: async (registration: GlobxpayRegistration) => {
      await api.user.psp.globxpay.register(registration);
      // Waits for the refetch, so that the form stays busy until it is replaced.
      await invalidate(api.user.psp.globxpay.userExistsUrl);
    },
    // The registration may have succeeded although the request failed.
    onFailure: () => invalidate(api.user.psp.globxpay.userExistsUrl),
  });

  const typed = (name: Name) => ({ control, name, ...captionsOf(name), returnKeyType: 'done' as const });

  const select = (name: Name, labels?: Record<string, string>) => (
    <Controller
      control={control}
      name={name}
      render={({ field, fieldState }) => {
        const options = Object.entries(labels ?? {}).map(([id, label]) => ({ id, label }));
        return (
          <Select
            {...captionsOf(name)}
            bottomSheetLabel={captionsOf(name).label}
            data={options}
            value={options.find(({ id }) => id === field.value) ?? null}
            getOptionLabel={({ label }) => label}
            getOptionValue={({ id }) => id}
            invalid={fieldState.invalid}
            errorText={fieldState.error?.message}
            onChange={({ id }) => field.onChange(id)}
          />
        );
      }}
    />
  );

  const day = (name: Name, picker: DatePickerInputProps) => (
    <Controller
      control={control}
      name={name}
      render={({ field, fieldState }) => (
        <DatePickerInput
          {...captionsOf(name)}
          {...picker}
          icon="Calendar"
          errorText={fieldState.error}
          onChangeText={field.onChange}
        />
      )}
    />
  );

  return (
    <PaymentScreenContainer
      button={{
        label: t('payments:complete'),
        onPress: handleSubmit((registration) => register.run(registration)),
      }}
      isSending={register.isBusy}
    >
      <Text variant="secondary17-600" textAlign="center" accessibilityRole="header">
        {t(type === 'deposit' ? 'globXPay.formTitleDeposit' : 'globXPay.formTitleWithdrawal')}
      </Text>
      <FormInput {...typed('firstNameEn')} />
      <FormInput {...typed('secondNameEn')} />
      <FormInput {...typed('lastNameEn')} />
      <FormInput {...typed('phoneNumber')} keyboardType="phone-pad" />
      <FormInput {...typed('password')} isSecret />
      {select('nationalityCode', lookups.nationalities)}
      <FormInput {...typed('firstNameAr')} />
      <FormInput {...typed('secondNameAr')} />
      <FormInput {...typed('lastNameAr')} />
      {day('birthDate', { minimumDate: yearsAgo(OLDEST), maximumDate: yearsAgo(YOUNGEST) })}
      {select('genderId', lookups.gender)}
      {select('identityTypId', lookups.kycDocuments)}
      <FormInput {...typed('idNumber')} />
      {day('identificationExpiryDate', {
        title: t('globXPay.identificationExpiryDate'),
        minimumDate: new Date(),
      })}
    </PaymentScreenContainer>
  );
}
