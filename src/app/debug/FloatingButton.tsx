import { StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withDecay } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { isRTL } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { triggerHapticFeedback } from '@/ui/kit/triggerHapticFeedback';
import { COLORS, RV } from '@/ui/theme';

const SIZE = RV(40);
const MARGIN = RV(16);

function clampPosition(value: number, min: number, max: number) {
  'worklet';
  return Math.min(max, Math.max(value, min));
}

const tick = () => triggerHapticFeedback('impactLight');

/** Stays above all screens, can be dragged anywhere and glides on when it is thrown. */
export function FloatingButton({ onPress }: { onPress: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  // The button's horizontal position without a translation. Arabic mirrors `start` but not `translateX`, so all
  // positions are counted from the left.
  const origin = isRTL ? width - SIZE : 0;
  const [minX, maxX] = [MARGIN, width - SIZE - MARGIN] as const;
  const [minY, maxY] = [top + MARGIN, height - SIZE - MARGIN - bottom] as const;
  const x = useSharedValue(maxX);
  const y = useSharedValue(height / 2);
  const start = useSharedValue({ x: 0, y: 0 });

  const drag = Gesture.Pan()
    .onBegin(() => scheduleOnRN(tick))
    .onStart(() => {
      start.value = { x: x.value, y: y.value };
    })
    .onUpdate(({ translationX, translationY }) => {
      x.value = clampPosition(start.value.x + translationX, minX, maxX);
      y.value = clampPosition(start.value.y + translationY, minY, maxY);
    })
    .onEnd(({ velocityX, velocityY }) => {
      x.value = withDecay({ velocity: velocityX, clamp: [minX, maxX] });
      y.value = withDecay({ velocity: velocityY, clamp: [minY, maxY] });
    })
    .onFinalize(() => scheduleOnRN(tick));
  const tap = Gesture.Tap().onStart(() => scheduleOnRN(onPress));
  const moved = useAnimatedStyle(() => ({
    // The window may have become smaller since the last drag.
    transform: [
      { translateX: clampPosition(x.value, minX, maxX) - origin },
      { translateY: clampPosition(y.value, minY, maxY) },
    ],
  }));

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <Animated.View
        accessibilityRole="button"
        accessibilityLabel="Debug Menu"
        style={[styles.button, moved]}
      >
        <Icon name="Settings" width={RV(24)} height={RV(24)} color={COLORS.white} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    start: 0,
    zIndex: 9999,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.primaryText,
  },
});
