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
  /** Shown instead of the labels of the selected options, even if it is an empty string. */
  inputValue?: string;
  /** Replaces the field as the button that opens the sheet. */
  customComponent?: ReactNode;
  customPopupHeader?: (props: { label: string }) => ReactNode;
  onOpen?: () => void;
  isMultilineInput?: boolean;
}

type WithoutOwn<Props> = Props extends unknown
  ? Omit<Props, 'ref' | 'label' | 'onClose' | 'customHeader'>
  : never;

export type SelectProps<Option> = SelectFieldProps & WithoutOwn<SelectBottomSheetProps<Option>>;

/** A field that shows the selected options and opens the sheet in which they are chosen. */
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
