import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { api, type Country } from '@/api';
import { type BottomSheetRef, useSheet } from '../BottomSheetCustom';
import { InputSelect, type InputSelectProps } from '../Input';
import { CountriesSheet } from './CountriesSheet';

interface CountriesPickerBottomSheetProps
  extends Pick<
    InputSelectProps,
    | 'label'
    | 'placeholder'
    | 'value'
    | 'hint'
    | 'labelVariant'
    | 'labelColor'
    | 'textVariant'
    | 'placeholderTextColor'
  > {
  ref?: Ref<BottomSheetRef>;
  selectedCountryId?: number;
  /** Called when a country is selected, by a press or through `selectedCountryId`. */
  onCountrySelect?: (country: Country) => void;
  /** Called with the name of the country that was pressed. */
  onChangeText?: (name: string) => void;
  /**
   * Never called. It is accepted because forms pass it to every field, but this field has no text input that could
   * lose the focus.
   */
  onBlur?: () => void;
  editable?: boolean;
}

export function CountriesPickerBottomSheet({
  ref,
  value,
  selectedCountryId,
  onCountrySelect,
  onChangeText,
  onBlur: _onBlur,
  editable = true,
  ...field
}: CountriesPickerBottomSheetProps) {
  const countries = api.guest.country.useGetSnapshotQuery().data?.countries;
  const [chosen, setChosen] = useState<Country>();
  const sheet = useSheet(ref);

  const choose = (country: Country) => {
    setChosen(country);
    onCountrySelect?.(country);
  };

  const preselect = useEffectEvent(choose);
  useEffect(() => {
    const country = selectedCountryId && countries?.find(({ id }) => id === selectedCountryId);
    if (country) preselect(country);
  }, [countries, selectedCountryId]);

  return (
    <>
      <InputSelect
        {...field}
        value={value || chosen?.name}
        iconName={chosen?.alfa2}
        onPress={editable ? () => sheet.current?.present() : undefined}
      />
      <CountriesSheet
        ref={sheet}
        onPick={(country) => {
          choose(country);
          onChangeText?.(country.name);
        }}
      />
    </>
  );
}
