import type { ReactNode } from 'react';
import { FilterButton, InputSelect, type SelectOption, SelectOptionBottomSheet, useSheet } from '@/ui/kit';

interface ChoiceProps<Value extends string | number> {
  options: SelectOption<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** The title of the sheet. */
  header?: string;
  /** Keeps the sheet open after a choice, for choices whose effect is visible behind the sheet. */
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

/** A choice between a few options, shown as a filter chip. */
export const FilterByBottomSheet = <Value extends string | number>(choice: ChoiceProps<Value>) => (
  <Choice {...choice}>{(title, open) => <FilterButton label={title} onPress={open} />}</Choice>
);

/** A choice between a few options, shown as a form field. */
export const ChoiceField = <Value extends string | number>({
  label,
  tooltipText,
  ...choice
}: ChoiceProps<Value> & { label: string; tooltipText?: string }) => (
  <Choice header={label} {...choice}>
    {(title, open) => <InputSelect label={label} tooltipText={tooltipText} value={title} onPress={open} />}
  </Choice>
);
