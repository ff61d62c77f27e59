import type { ReactNode } from 'react';
import { FilterButton, InputSelect, type SelectOption, SelectOptionBottomSheet, useSheet } from '@/ui/kit';

interface ChoiceProps<Value extends string | number> {
  options: SelectOption<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** The title of the sheet. */
  header?: string;
  /** For a choice whose effect is seen behind the sheet. */
  staysOpen?: boolean;
}

function Choice<Value extends string | number>({
  options,
  value,
  onChange,
  header = '',
  staysOpen,
  children,
}: ChoiceProps<Value> & { children: (title: string, open: () => void) => ReactNode }) {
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

/** One choice of a few, as a filter's chip. */
export const FilterByBottomSheet = <Value extends string | number>(choice: ChoiceProps<Value>) => (
  <Choice {...choice}>{(title, open) => <FilterButton label={title} onPress={open} />}</Choice>
);

/** One choice of a few, as a field of a form. */
export const ChoiceField = <Value extends string | number>({
  label,
  tooltipText,
  ...choice
}: ChoiceProps<Value> & { label: string; tooltipText?: string }) => (
  <Choice header={label} {...choice}>
    {(title, open) => <InputSelect label={label} tooltipText={tooltipText} value={title} onPress={open} />}
  </Choice>
);
