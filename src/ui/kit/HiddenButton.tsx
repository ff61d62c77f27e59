import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboard } from '@/core/hooks/useKeyboard';
import { RV } from '@/ui/theme';
import { Button, type ButtonProps } from './Button';
import { DoubleTapGuard } from './DoubleTapGuard';

const MOVE = { duration: 100 };

interface HiddenButtonProps extends ButtonProps {
  hidden: boolean;
  /** Keeps the button above the keyboard while the keyboard is open. */
  shouldAwareKeyboard?: boolean;
  /** Shown above the button, and moves with it. */
  above?: ReactNode;
  onHeightChange?: (height: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The main button at the bottom of a form. It slides out of the screen while `hidden` is true. */
export function HiddenButton({
  hidden,
  shouldAwareKeyboard = false,
  above,
  onHeightChange,
  containerStyle,
  ...button
}: HiddenButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const { keyboardWillBeShown } = useKeyboard();
  const keyboard = useReanimatedKeyboardAnimation();
  const [height, setHeight] = useState(100);
  const ridesKeyboard = shouldAwareKeyboard && keyboardWillBeShown;

  const place = useAnimatedStyle(() => {
    const keyboardHeight = Math.abs(keyboard.height.value);
    return {
      bottom:
        ridesKeyboard && keyboardHeight > 0
          ? keyboardHeight
          : withTiming(hidden ? -height - bottom : bottom, MOVE),
      opacity: withTiming(hidden ? 0 : 1, MOVE),
    };
  }, [hidden, ridesKeyboard, bottom, height]);

  return (
    <Animated.View
      aria-hidden={hidden}
      importantForAccessibility={hidden ? 'no-hide-descendants' : 'auto'}
      style={[styles.container, containerStyle, place]}
      onLayout={({ nativeEvent }) => {
        onHeightChange?.(nativeEvent.layout.height);
        setHeight(nativeEvent.layout.height);
      }}
    >
      {above}
      <Button variant="primary" size="lg" {...button} />
      {!hidden && <DoubleTapGuard />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', start: 0, end: 0, padding: RV(16) },
});
