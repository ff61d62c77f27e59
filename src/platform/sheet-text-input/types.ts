import type { ComponentType, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A text field for use inside a sheet: the sheet keeps clear of the on-screen keyboard while the field has the focus. */
export type SheetTextInputComponent = ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
