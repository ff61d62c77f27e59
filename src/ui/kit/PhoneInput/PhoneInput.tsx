import { getLocales } from 'expo-localization';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { api, type Country } from '@/api';
import { logError } from '@/core/errors/logError';
import { phoneKit, validatePhoneNumber } from '@/core/phone/phone';
import { RV } from '@/ui/theme';
import type { BottomSheetRef } from '../BottomSheetCustom';
import { Box } from '../Box';
import { CountriesSheet } from '../CountriesPickerBottomSheet/CountriesSheet';
import { Icon } from '../Icon';
import type { InputProps } from '../Input';
import { Text } from '../Text';
import { NumberField, type NumberFieldHandle } from './NumberField';

export interface PhoneInputProps
  extends Pick<
    InputProps,
    | 'invalid'
    | 'errorText'
    | 'label'
    | 'placeholder'
    | 'editable'
    | 'onFocus'
    | 'style'
    | 'labelVariant'
    | 'labelColor'
    | 'placeholderTextColor'
  > {
  /** A stored number in international format. It is only used while the field is empty. */
  value?: string;
  onChangePhone?: (phoneCode: string, nationalNumber: string) => void;
  onBlur?: () => void;
  selectedCountryId?: number;
  /** Called when the user picks a country in the field's own sheet. */
  onCountrySelect?: (country: Country) => void;
}

/** A field for a phone number, which consists of a country's calling code and the national number. */
export function PhoneInput({
  value,
  onChangePhone,
  onBlur,
  selectedCountryId,
  onCountrySelect,
  style,
  ...input
}: PhoneInputProps) {
  const countries = api.guest.country.useGetSnapshotQuery().data?.countries;
  const [country, setCountry] = useState(() => countries?.find(({ id }) => id === selectedCountryId));
  const sheet = useRef<BottomSheetRef>(null);
  const field = useRef<NumberFieldHandle>(null);
  const number = useRef('');

  const region = country?.alfa2 ?? getLocales()[0]?.regionCode ?? '';
  const callingCode = callingCodeOf(region) ?? country?.phoneCode.replace(/\D/g, '') ?? '';

  const show = (text: string) => {
    number.current = text;
    field.current?.show(text);
  };

  const fill = useEffectEvent((stored: string, list: Country[]) => {
    if (number.current) return;
    try {
      const phone = phoneKit().parsePhoneNumberWithError(stored);
      show(phone.nationalNumber);
      onChangePhone?.(phone.countryCallingCode, phone.nationalNumber);
      const home = list.find(({ alfa2 }) => alfa2 === phone.country);
      if (home) setCountry(home);
    } catch (errorObject) {
      logError({ namespace: 'PhoneInput', errorObject });
    }
  });
  useEffect(() => {
    if (countries && value?.startsWith('+') && value.length > 2) fill(value, countries);
  }, [value, countries]);

  // This effect must come after the one that fills in the stored number: if the owner passes both,
  // `selectedCountryId` determines the country.
  const previousCountryId = useRef(selectedCountryId);
  const follow = useEffectEvent((selected: Country, previousId?: number) => {
    setCountry(selected);
    if (previousId && previousId !== selected.id) show('');
  });
  useEffect(() => {
    const previous = previousCountryId.current;
    previousCountryId.current = selectedCountryId;
    const selected = selectedCountryId && countries?.find(({ id }) => id === selectedCountryId);
    if (selected) follow(selected, previous);
  }, [selectedCountryId, countries]);

  return (
    <>
      <NumberField
        {...input}
        ref={field}
        keyboardType="number-pad"
        returnKeyType="done"
        style={[styles.field, style]}
        leftToRight
        iconPosition="left"
        iconLabel={`${region} +${callingCode}`}
        icon={
          <Box
            flexDirection="row"
            alignItems="center"
            gap="s12"
            paddingEnd="s12"
            borderColor="textSubtitle"
            style={styles.code}
          >
            <Icon name={region} />
            <Text
              variant={callingCode.length > 2 ? 'secondary14-400' : 'secondary17-400'}
              color="mainForeground"
              // The field's room for it does not grow with the system's letters.
              maxFontSizeMultiplier={1}
            >
              +{callingCode}
            </Text>
          </Box>
        }
        onIconPress={input.editable === false ? undefined : () => sheet.current?.present()}
        onType={(text) => {
          number.current = text;
          onChangePhone?.(callingCode, text);
        }}
        onBlur={() => {
          const check = validatePhoneNumber(callingCode, number.current);
          if (check.isValid) {
            show(check.phoneNumber);
            onChangePhone?.(check.phoneCode, check.phoneNumber);
          }
          onBlur?.();
        }}
      />
      <CountriesSheet
        ref={sheet}
        withPhoneCodes
        onPick={(picked) => {
          setCountry(picked);
          show('');
          onChangePhone?.('', '');
          onCountrySelect?.(picked);
        }}
      />
    </>
  );
}

function callingCodeOf(region: string) {
  const kit = phoneKit();
  return kit.isSupportedCountry(region) ? String(kit.getCountryCallingCode(region)) : undefined;
}

const styles = StyleSheet.create({
  // In a short window, `RV` would shrink this space more than the flag and the calling code within it.
  field: { paddingStart: Math.max(RV(115), 100), fontSize: 17 },
  code: { borderEndWidth: 1 },
});
