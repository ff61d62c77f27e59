import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useKeyboard } from '@/core/hooks';

const MOVE = { duration: 250 };

/**
 * Returns animated styles that reduce the spacing of the form while the keyboard is open, so that the button stays
 * visible.
 */
export function useFormSpacing() {
  const { isKeyboardShown } = useKeyboard();
  const tightness = useSharedValue(0);

  useEffect(() => {
    tightness.value = withTiming(isKeyboardShown ? 1 : 0, MOVE);
  }, [isKeyboardShown, tightness]);

  return {
    form: useAnimatedStyle(() => ({ marginTop: 30 - 20 * tightness.value })),
    fields: useAnimatedStyle(() => ({ gap: 24 - 12 * tightness.value })),
    footer: useAnimatedStyle(() => ({ gap: 20 - 16 * tightness.value })),
  };
}
