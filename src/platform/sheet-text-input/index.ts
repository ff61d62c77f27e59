import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { createElement, useEffect, useState } from 'react';
import type { SheetTextInputComponent } from './types';

// @gorhom/bottom-sheet 5.2 types the ref as the wrapper of react-native-gesture-handler around this text input.
const TextInput = BottomSheetTextInput as unknown as SheetTextInputComponent;

const SETTLED_MS = 100;

/**
 * Shows the typed text until the owner's `value` has settled. @gorhom/bottom-sheet 5.2 re-renders a sheet's content one
 * render after the component that owns the sheet. With the old `value` in between, React Native would reset the native
 * text after each letter, and fast typing would lose letters.
 */
export const SheetTextInput: SheetTextInputComponent = ({ value, onChangeText, ...input }) => {
  const [typed, setTyped] = useState<string>();
  useEffect(() => {
    if (typed === undefined) return;
    const timer = setTimeout(() => setTyped(undefined), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  return createElement(TextInput, {
    ...input,
    value: value === undefined ? undefined : (typed ?? value),
    onChangeText:
      onChangeText &&
      ((text: string) => {
        setTyped(text);
        onChangeText(text);
      }),
  });
};
