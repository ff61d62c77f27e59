import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput } from 'react-native';
import type { SheetTextInputComponent } from './types';

/** A browser moves the page for its keyboard by itself, and the library's field asks for what it does not have. */
export const SheetTextInput: SheetTextInputComponent = ({ ref, autoFocus = false, ...input }) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput, []);
  // While the sheet is still on its way, a browser would scroll the sheet itself to bring the field into sight.
  useEffect(() => {
    const element = field.current as unknown as HTMLElement; // which a browser's text field is
    if (autoFocus) element.focus({ preventScroll: true });
  }, [autoFocus]);
  return createElement(TextInput, { ...input, ref: field });
};
