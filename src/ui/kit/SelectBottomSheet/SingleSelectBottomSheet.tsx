import { type ReactNode, useState } from 'react';
import { useSheet } from '../BottomSheetCustom';
import { getLabel, getValue, type OptionReaders } from './option';
import { SelectBottomSheetView, type SelectSheetProps } from './SelectBottomSheetView';
import { SelectRow } from './SelectRow';

export interface SingleSelectProps<Option> extends SelectSheetProps, OptionReaders<Option> {
  data: readonly Option[];
  value?: Option | null;
  defaultValue?: Option;
  onChange?: (option: Option) => void;
  renderItem?: (row: { label: string; selected: boolean }) => ReactNode;
}

/** A sheet for selecting one option. A press selects the option and closes the sheet. */
export function SingleSelectBottomSheet<Option>(props: SingleSelectProps<Option>) {
  const { ref, data, value, defaultValue, onChange, getOptionLabel, getOptionValue, renderItem, ...sheet } =
    props;
  const view = useSheet(ref);

  const [own, setOwn] = useState(value ?? defaultValue);
  const current = 'value' in props ? value : own;
  const isChosen = (option: Option) =>
    current !== undefined &&
    current !== null &&
    getValue(current, getOptionValue) === getValue(option, getOptionValue);

  return (
    <SelectBottomSheetView
      {...sheet}
      ref={view}
      data={data}
      extraData={current}
      keyExtractor={(option) => String(getValue(option, getOptionValue))}
      renderItem={({ item }) => {
        const row = { label: getLabel(item, getOptionLabel), selected: isChosen(item) };
        return (
          <SelectRow
            {...row}
            onPress={() => {
              setOwn(() => item);
              onChange?.(item);
              view.current?.dismiss();
            }}
          >
            {renderItem?.(row)}
          </SelectRow>
        );
      }}
    />
  );
}
