import { TextInput } from 'react-native';
import type { SheetTextInputComponent } from './types';

// A browser moves the page for its keyboard by itself, and the library's field asks for what it does not have.
export const SheetTextInput: SheetTextInputComponent = TextInput;
