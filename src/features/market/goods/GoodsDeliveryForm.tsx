import { useEffect, useEffectEvent } from 'react';
import { type Control, useController, useFormState, useWatch } from 'react-hook-form';
import { api, type ConfirmedProfile, type LpGood, type UserInfo } from '@/api';
import { isRequired } from '@/core/forms/messages';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useLocalizable } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import {
  CountriesPickerBottomSheet,
  ErrorText,
  getCoinsText,
  InfoItem,
  Input,
  InputLock,
  PhoneInput,
  RewardPoints,
  Separator,
  Text,
} from '@/ui/kit';
import { PurchaseNotAvailable } from '../components/PurchaseNotAvailable';
import { BuyButton } from '../components/purchase';
import {
  type Delivery,
  goodDeliveryFormResolver,
  goodDeliveryFormSchema,
  labelOf,
  type TextField,
  type TypedDelivery,
} from './deliverySchema';
import { ProductSizes } from './ProductSizes';
import { useGoodsOrder } from './useGoodsOrder';

const TEXTS = 'coinsTab.marketTab.goodsForm';
const AS_IF_TYPED = { shouldValidate: true, shouldTouch: true };

/** The order form of a good, with its size and the delivery address. */
export function GoodsDeliveryForm({ good }: { good: LpGood }) {
  const { t } = useTranslation('loyaltyProgram');
  const deliveryTime = useLocalizable()(good.deliveryTime);
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { data: profile, isLoading } = api.user.confirmation.profile.useGetSingleQuery();
  const order = useGoodsOrder(good);

  const { control, getValues, setValue, handleSubmit } = useValidatedForm(goodDeliveryFormResolver);
  const { isValid } = useFormState({ control });
  const [size, countryId] = useWatch({ control, name: ['size', 'countryId'] });

  const fillEmptyFields = useEffectEvent((person: UserInfo, confirmed: ConfirmedProfile | null) => {
    const known = [
      ['firstName', person.firstName],
      ['lastName', person.lastName],
      ['city', confirmed?.city],
      ['address', confirmed?.address],
      ['countryId', person.countryId],
    ] as const;
    for (const [name, value] of known) if (value && !getValues(name)) setValue(name, value, AS_IF_TYPED);
  });
  useEffect(() => {
    if (user && profile !== undefined) fillEmptyFields(user, profile);
  }, [user, profile]);

  const sizes = good.sizes ?? [];
  const noSizesAvailable = good.showSizes && sizes.length === 0;
  // The chosen size may have sold out since.
  const hasSize = !good.showSizes || (!!size && sizes.includes(size));
  const named = (field: 'country' | 'phoneNumber') => ({
    label: t(labelOf(field)),
    placeholder: t(labelOf(field)),
  });

  return (
    <>
      <InputLock when={order.isBusy}>
        {good.showSizes ? (
          <ProductSizes
            sizes={sizes}
            value={size}
            onSizeChange={(chosen) => setValue('size', chosen, AS_IF_TYPED)}
          />
        ) : null}
        <RewardPoints value={getCoinsText(good.priceInPoints)} />
        <Separator />
        <Text variant="primary20-600">{t(`${TEXTS}.delivery`)}</Text>
        <DeliveryInput control={control} name="firstName" />
        <DeliveryInput control={control} name="lastName" />
        <CountriesPickerBottomSheet
          {...named('country')}
          selectedCountryId={countryId}
          onCountrySelect={({ id }) => setValue('countryId', id, AS_IF_TYPED)}
        />
        <DeliveryInput control={control} name="city" />
        <DeliveryInput control={control} name="address" />
        <DeliveryInput control={control} name="postalCode" />
        <PhoneInput
          {...named('phoneNumber')}
          value={user?.phone}
          onChangePhone={(phoneCode, nationalNumber) =>
            setValue('phoneNumber', { phoneCode, nationalNumber }, { shouldValidate: true })
          }
        />
      </InputLock>
      {!noSizesAvailable && (
        <>
          {good.canBuy && !isLoading ? <Obstacle control={control} hasSize={hasSize} /> : null}
          <BuyButton
            product={good}
            path={api.user.lp.goods.getSingleUrl}
            disabled={!(isValid && good.canBuy && hasSize)}
            loading={order.isBusy}
            onConfirm={handleSubmit((delivery) => order.run(delivery))}
          >
            {t(`${TEXTS}.buy`)}
          </BuyButton>
        </>
      )}
      {deliveryTime ? <InfoItem name={t(`${TEXTS}.deliveryTime`)} value={deliveryTime} /> : null}
      <PurchaseNotAvailable purchaseItem={good} marketType="good" noSizesAvailable={noSizesAvailable} />
    </>
  );
}

interface InForm {
  control: Control<TypedDelivery, unknown, Delivery>;
}

/**
 * Says why the button below is disabled, as soon as only fields that show no error of their own are missing or wrong:
 * the size, the country, the phone number, and any text field that the user has not left yet.
 */
function Obstacle({ control, hasSize }: InForm & { hasSize: boolean }) {
  const { t } = useTranslation();
  const typed = useWatch({ control });
  const { touchedFields } = useFormState({ control });
  const { error } = goodDeliveryFormSchema.safeParse({ phoneNumber: {}, ...typed });
  const texts = error?.issues.map(({ path, message }) => {
    const field = path[0] as TextField | 'countryId' | 'phoneNumber';
    if (field === 'countryId' || field === 'phoneNumber') return message;
    if (touchedFields[field]) return undefined;
    // Only the message about an empty field names it.
    return typed[field]?.trim() ? `${t(labelOf(field))}: ${message}` : message;
  });
  if (texts?.includes(undefined)) return null;
  return <ErrorText message={hasSize ? texts?.[0] : isRequired(labelOf('size'))} />;
}

interface DeliveryInputProps extends InForm {
  name: TextField;
}

/**
 * Shows its error only after the field has been left once, because a name is too short while its first letter is
 * typed.
 */
function DeliveryInput({ control, name }: DeliveryInputProps) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({ control, name });
  // Both are read in every render, because react-hook-form re-renders a field only for the properties that were read.
  const { isTouched, error } = fieldState;
  return (
    <Input
      ref={field.ref}
      label={t(labelOf(name))}
      placeholder={t(labelOf(name))}
      value={typeof field.value === 'string' ? field.value : ''}
      errorText={isTouched ? error : undefined}
      autoCorrect={false}
      autoCapitalize={name === 'postalCode' ? 'characters' : 'words'}
      returnKeyType="next"
      onChangeText={field.onChange}
      onBlur={field.onBlur}
    />
  );
}
