import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput } from 'react-native';
import type { SheetTextInputComponent } from './types';

/**
 * Renders React Native's own text input, because the one of @gorhom/bottom-sheet 5.2 calls functions that
 * react-native-web lacks. A browser keeps the field above its keyboard without help.
 */
export const SheetTextInput: SheetTextInputComponent = ({ ref, autoFocus = false, ...input }) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput, []);
  // `preventScroll`: while the sheet moves in, the browser would otherwise scroll the sheet to show the field.
  useEffect(() => {
    const element = field.current as unknown as HTMLElement; // In react-native-web, the ref is the DOM element.
    if (autoFocus) element.focus({ preventScroll: true });
  }, [autoFocus]);
  return createElement(TextInput, { ...input, ref: field });
};
