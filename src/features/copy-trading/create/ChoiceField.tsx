import { InputSelect, OptionChoice, type OptionChoiceProps } from '@/ui/kit';

interface ChoiceFieldProps<Value extends string | number> extends OptionChoiceProps<Value> {
  label: string;
  tooltipText?: string;
}

/** A choice between a few options, shown as a form field. */
export const ChoiceField = <Value extends string | number>({
  label,
  tooltipText,
  ...choice
}: ChoiceFieldProps<Value>) => (
  <OptionChoice header={label} {...choice}>
    {(title, open) => <InputSelect label={label} tooltipText={tooltipText} value={title} onPress={open} />}
  </OptionChoice>
);
