import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { Input, type InputProps } from '../Input';

type FieldProps = Pick<InputProps, 'value' | 'placeholder' | 'onFocus' | 'onBlur' | 'asBottomSheet'>;

export interface SearchInputProps extends Omit<BoxProps, 'ref' | keyof FieldProps>, FieldProps {
  ref?: Ref<TextInput>;
  onSearch?: (text: string) => void;
}

export function SearchInput({
  ref,
  value,
  placeholder,
  onSearch,
  onFocus,
  onBlur,
  asBottomSheet,
  ...box
}: SearchInputProps) {
  return (
    <Box {...box}>
      <Input
        ref={ref}
        iconPosition="left"
        icon="Search"
        style={{ borderWidth: 0 }}
        returnKeyType="done"
        asBottomSheet={asBottomSheet}
        onFocus={onFocus}
        onBlur={onBlur}
        onChangeText={onSearch}
        value={value}
        placeholder={placeholder}
      />
    </Box>
  );
}
