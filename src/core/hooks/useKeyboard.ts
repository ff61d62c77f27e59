import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

const HIDDEN = { keyboardHeight: 0, isKeyboardShown: false, keyboardWillBeShown: false };

export function useKeyboard() {
  const [keyboard, setKeyboard] = useState(HIDDEN);

  useEffect(() => {
    const willBeShown = (keyboardWillBeShown: boolean) => () =>
      setKeyboard((current) => ({ ...current, keyboardWillBeShown }));
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setKeyboard({
          keyboardHeight: endCoordinates.height,
          isKeyboardShown: true,
          keyboardWillBeShown: true,
        }),
      ),
      Keyboard.addListener('keyboardDidHide', () => setKeyboard(HIDDEN)),
      Keyboard.addListener('keyboardWillShow', willBeShown(true)),
      Keyboard.addListener('keyboardWillHide', willBeShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return keyboard;
}

export const useHideKeyboardOnMount = () => useEffect(() => Keyboard.dismiss(), []);
