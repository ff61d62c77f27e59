import { memo, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLocalizable } from '@/core/hooks';
import { Toast } from '@/ui/kit/Toast';
import { LAYOUT, RV } from '@/ui/theme';
import type { PlacedNotice } from './placeNotices';
import { getToastConfig } from './placeNotices';

const DELTA_TO_REMOVE = RV(50);
const RELEASE = { duration: 100 };
const SLIDE = { duration: 300, easing: Easing.out(Easing.cubic) };

interface GlobalNotificationItemProps {
  notification: PlacedNotice;
  /** The distance between the top of the screen and the stack of notices. */
  stackTop: number;
  onRemove: (id: number) => void;
  onLayout: (id: number, height: number) => void;
}

/** One notice. It slides in from above and is dismissed with a swipe up or to a side. */
export const GlobalNotificationItem = memo(
  ({ notification, stackTop, onRemove, onLayout }: GlobalNotificationItemProps) => {
    const { id, type, notificationTitle, notificationText, height, offset } = notification;
    const localize = useLocalizable();
    const { style, icon } = getToastConfig(type);

    const above = -((height ?? 0) + stackTop);
    const x = useSharedValue(0);
    const y = useSharedValue(0);
    const opacity = useSharedValue(0);
    const isPlaced = useRef(false);

    useEffect(() => {
      if (height === null) return;
      if (!isPlaced.current) {
        isPlaced.current = true;
        y.value = above;
        opacity.value = 1;
      }
      y.value = withTiming(offset, SLIDE);
    }, [height, offset, above, y, opacity]);

    const remove = () => onRemove(id);
    const removeAtEnd = (finished?: boolean) => {
      'worklet';
      if (finished) scheduleOnRN(remove);
    };
    const drag = Gesture.Pan()
      .onUpdate(({ translationX, translationY }) => {
        x.value = translationX;
        y.value = offset + Math.min(0, translationY);
      })
      .onEnd(({ translationX, translationY }) => {
        if (Math.abs(translationX) > DELTA_TO_REMOVE) {
          x.value = withSpring(Math.sign(translationX) * LAYOUT.window.width, RELEASE, removeAtEnd);
          opacity.value = withTiming(0);
        } else x.value = withSpring(0, RELEASE);

        if (translationY < -DELTA_TO_REMOVE) {
          y.value = withSpring(above, RELEASE, removeAtEnd);
          opacity.value = withTiming(0, RELEASE);
        } else y.value = withSpring(offset, RELEASE);
      });
    const moved = useAnimatedStyle(() => ({
      opacity: opacity.value,
      transform: [{ translateX: x.value }, { translateY: y.value }],
    }));

    return (
      <GestureDetector gesture={drag}>
        <Animated.View
          style={[styles.card, moved]}
          onLayout={({ nativeEvent }) => onLayout(id, nativeEvent.layout.height)}
        >
          <Toast
            icon={icon}
            containerStyle={style}
            text1={localize(notificationTitle)}
            text2={localize(notificationText)}
            hide={remove}
          />
        </Animated.View>
      </GestureDetector>
    );
  },
);

const styles = StyleSheet.create({ card: { position: 'absolute', top: 0, start: 16 } });
