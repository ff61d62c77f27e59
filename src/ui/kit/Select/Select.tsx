import { type ReactNode, useRef } from 'react';
import type { BottomSheetRef } from '../BottomSheetCustom';
import { Box } from '../Box';
import { Button } from '../Button';
import { ErrorText, InputSelect } from '../Input';
import { SelectBottomSheet, type SelectBottomSheetProps } from '../SelectBottomSheet';
import { getLabel } from '../SelectBottomSheet/option';

interface SelectFieldProps {
  label?: string;
  bottomSheetLabel?: string;
  placeholder?: string;
  disabled?: boolean;
  invalid?: boolean;
  errorText?: string;
  onBlur?: () => void;
  /** Shown in place of the chosen options' labels, also when it is empty. */
  inputValue?: string;
  /** Stands in place of the field and opens the sheet. */
  customComponent?: ReactNode;
  customPopupHeader?: (props: { label: string }) => ReactNode;
  onOpen?: () => void;
  isMultilineInput?: boolean;
}

type WithoutOwn<Props> = Props extends unknown
  ? Omit<Props, 'ref' | 'label' | 'onClose' | 'customHeader'>
  : never;

export type SelectProps<Option> = SelectFieldProps & WithoutOwn<SelectBottomSheetProps<Option>>;

/** A field that shows what was chosen and opens the sheet to choose it in. */
export function Select<Option>({
  label,
  bottomSheetLabel,
  placeholder,
  disabled,
  invalid,
  errorText,
  onBlur,
  inputValue,
  customComponent,
  customPopupHeader,
  onOpen,
  isMultilineInput,
  ...choice
}: SelectProps<Option>) {
  const sheet = useRef<BottomSheetRef>(null);
  const open = () => {
    sheet.current?.present();
    onOpen?.();
  };

  return (
    <>
      <Box gap="s10">
        {customComponent ? (
          <Button disabled={disabled} onPress={open}>
            {customComponent}
          </Button>
        ) : (
          <InputSelect
            label={label}
            placeholder={placeholder}
            value={inputValue ?? textOf(choice)}
            disabled={disabled}
            invalid={invalid}
            hint={errorText}
            isMultilineInput={isMultilineInput}
            isLoading={choice.isLoading}
            onPress={open}
          />
        )}
        <ErrorText message={errorText} />
      </Box>
      <SelectBottomSheet
        {...({ ...choice, customHeader: customPopupHeader } as SelectBottomSheetProps<Option>)}
        ref={sheet}
        label={bottomSheetLabel}
        onClose={onBlur}
      />
    </>
  );
}

function textOf<Option>(choice: WithoutOwn<SelectBottomSheetProps<Option>>) {
  if (!choice.value) return '';
  if (choice.isMulti) {
    return choice.value.map((option) => getLabel(option, choice.getOptionLabel)).join(', ');
  }
  return getLabel(choice.value, choice.getOptionLabel);
}
