import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Controller, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { api, type Country } from '@/api';
import { isRequired } from '@/core/forms/messages';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { showToastMessage } from '@/core/utils';
import { type TextKey, translate, useTranslation } from '@/i18n';
import {
  Box,
  CountriesPickerBottomSheet,
  ErrorText,
  FormInput,
  InputLock,
  LoadingFailed,
  Spinner,
  SubmitButton,
} from '@/ui/kit';

const filled = (label: TextKey) =>
  z
    .string({ error: () => isRequired(label) })
    .min(1, { error: () => translate('common:forms.errors.too_short') });

const shippingAddressFormSchema = z.object({
  countryId: z.number(),
  country: filled('settings:shippingAddress.country'),
  state: filled('settings:shippingAddress.state'),
  city: filled('settings:shippingAddress.city'),
  streetName1: filled('settings:shippingAddress.streetName1'),
  streetName2: z.string().default(''),
  postcode: filled('settings:shippingAddress.postcode'),
  houseNumber: filled('settings:shippingAddress.house'),
});

const shippingAddressFormResolver = zodResolver(shippingAddressFormSchema);

type ShippingAddressForm = z.output<typeof shippingAddressFormSchema>;

/** The fields of the form, each with the name of its texts. */
const INPUTS = [
  ['state', 'state'],
  ['city', 'city'],
  ['streetName1', 'streetName1'],
  ['streetName2', 'streetName2'],
  ['postcode', 'postcode'],
  ['houseNumber', 'house'],
] as const;

export function ShippingAddress() {
  const { t } = useTranslation('settings');
  const {
    data: address,
    dataUpdatedAt,
    isLoading,
    error,
    refetch,
  } = api.user.profile.useGetShippingAddressQuery();
  const { control, handleSubmit, reset, getValues, setValue, trigger } =
    useValidatedForm(shippingAddressFormResolver);
  const countryId = useWatch({ control, name: 'countryId' });

  /**
   * The address with which the form was last filled. If a field has another value, the user has edited it and the
   * form is not filled again.
   */
  const taken = useRef<Partial<ShippingAddressForm>>({});
  const fill = useEffectEvent(() => {
    if (!address) return;
    const picked = getValues();
    const names = ['countryId', ...INPUTS.map(([name]) => name)] as const;
    const isEdited = names.some((name) => (picked[name] ?? '') !== (taken.current[name] ?? ''));
    if (isEdited) return;
    const countryId = address.countryId ?? picked.countryId;
    reset({
      countryId,
      // The picker reports the name of a country only when the country changes.
      country: countryId === picked.countryId ? picked.country : undefined,
      state: address.state ?? '',
      city: address.city ?? '',
      streetName1: address.streetName1 ?? '',
      streetName2: address.streetName2 ?? '',
      postcode: address.postalCode ?? '',
      houseNumber: address.house ?? '',
    });
    taken.current = getValues();
    // A part that is missing in a stored address disables the button, so the form says which one it is.
    const texts = INPUTS.map(([name]) => name);
    if (address.city || address.streetName1) trigger(countryId ? texts : ['country', ...texts]);
  });
  useEffect(() => {
    if (dataUpdatedAt) fill();
  }, [dataUpdatedAt]);

  const takeCountry = ({ id, name }: Country) => {
    if (!id || !name) return;
    setValue('countryId', id);
    setValue('country', name, { shouldValidate: true });
  };

  const update = useAction({
    name: 'ShippingAddress',
    perform: async ({ country: _, postcode, houseNumber, ...rest }: ShippingAddressForm) => {
      await api.user.profile.updateShippingAddress({ ...rest, postalCode: postcode, house: houseNumber });
    },
    onSuccess: (_, sent) => {
      taken.current = sent;
      invalidate(api.user.profile.getShippingAddressUrl);
      showToastMessage({ type: 'success', title: t('shippingAddress.updateSuccess') });
    },
    onFailure: (failure) => {
      const subtitle = failure instanceof Error ? t('common:commonToastsErrors.defaultErrorText') : undefined;
      showToastMessage({ type: 'error', title: t('shippingAddress.updateError'), subtitle });
      return true;
    },
  });

  if (isLoading) return <Spinner />;
  return (
    <Box gap="s16" paddingVertical="s24">
      {error && address === undefined ? <LoadingFailed error={error} onRetry={() => refetch()} /> : null}
      <InputLock when={update.isBusy}>
        <Controller
          control={control}
          name="country"
          render={({ fieldState: { error } }) => (
            <Box gap="s4">
              <CountriesPickerBottomSheet
                label={t('shippingAddress.country')}
                placeholder={t('shippingAddress.countryPlaceholder')}
                hint={error?.message}
                selectedCountryId={countryId}
                onCountrySelect={takeCountry}
              />
              <ErrorText message={error?.message} />
            </Box>
          )}
        />
        {INPUTS.map(([name, texts], index) => (
          <FormInput
            key={name}
            control={control}
            name={name}
            label={t(`shippingAddress.${texts}`)}
            placeholder={t(`shippingAddress.${texts}Placeholder`)}
            autoCapitalize="words"
            // A field that the user has passed over disables the button too.
            onBlur={() => trigger(['country', ...INPUTS.slice(0, index).map(([above]) => above)])}
          />
        ))}
        <SubmitButton control={control} marginTop="s8" onPress={handleSubmit((values) => update.run(values))}>
          {t('shippingAddress.update')}
        </SubmitButton>
      </InputLock>
    </Box>
  );
}
