import type { ReactNode } from 'react';
import { useSheet } from './BottomSheetCustom';
import { FilterButton } from './FilterButton';
import { type SelectOption, SelectOptionBottomSheet } from './SelectOptionBottomSheet';

export interface OptionChoiceProps<Value extends string | number> {
  options: SelectOption<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** The title of the sheet. */
  header?: string;
  /** Keeps the sheet open after a choice, for choices whose effect is visible behind the sheet. */
  staysOpen?: boolean;
}

/** A choice between a few options in a sheet. `children` renders the chosen option, and opens the sheet. */
export function OptionChoice<Value extends string | number>({
  options,
  value,
  onChange,
  header = '',
  staysOpen,
  children,
}: OptionChoiceProps<Value> & { children: (title: string, open: () => void) => ReactNode }) {
  const sheet = useSheet();
  const chosen = options.find((option) => option.value === value);
  return (
    <>
      {children(chosen?.title ?? '', () => sheet.current?.present())}
      <SelectOptionBottomSheet
        ref={sheet}
        header={header}
        items={options}
        selectedOption={chosen}
        onPressItem={(option) => {
          onChange(option.value);
          if (!staysOpen) sheet.current?.dismiss();
        }}
      />
    </>
  );
}

/** A choice between a few options, shown as a filter chip. */
export const FilterByBottomSheet = <Value extends string | number>(choice: OptionChoiceProps<Value>) => (
  <OptionChoice {...choice}>{(title, open) => <FilterButton label={title} onPress={open} />}</OptionChoice>
);
