import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { AnimatedBox, Box } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import { PIN_LENGTH } from './usePinRow';

const STEP = { duration: 50 };
const DOTS = Array.from({ length: PIN_LENGTH }, (_, index) => index);

interface PinCodeProps {
  currentPin: string;
  isWrongPin: boolean;
}

/** Shows how many digits are typed, and shakes when the PIN is wrong. */
export function PinCode({ currentPin, isWrongPin }: PinCodeProps) {
  const { isDark } = useTheme();
  const offset = useSharedValue(0);

  useEffect(() => {
    if (!isWrongPin) return;
    offset.value = withSequence(
      withTiming(10, STEP),
      withTiming(-10, STEP),
      withTiming(10, STEP),
      withTiming(0, STEP),
    );
  }, [isWrongPin, offset]);

  const shake = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  const colorOf = (isEntered: boolean) => {
    if (isWrongPin) return 'dangerTextColor';
    if (isEntered) return 'green';
    return isDark ? 'bgTertiary' : 'borderInputColor';
  };

  return (
    <AnimatedBox
      flexDirection="row"
      alignSelf="center"
      gap="s12"
      style={shake}
      accessible
      accessibilityLabel="PIN"
      aria-valuemin={0}
      aria-valuemax={PIN_LENGTH}
      aria-valuenow={Math.min(currentPin.length, PIN_LENGTH)}
    >
      {DOTS.map((index) => (
        <Box
          key={index}
          width={16}
          height={16}
          borderRadius={8}
          opacity={isWrongPin ? 0.3 : 1}
          backgroundColor={colorOf(currentPin.length > index)}
        />
      ))}
    </AnimatedBox>
  );
}
