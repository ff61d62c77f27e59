import { Image, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LAYOUT, RV } from '@/ui/theme';

const { width, height } = LAYOUT.window;
const FAR_ENOUGH = RV(100);
/** A finger that moves sideways turns the page. */
const SIDEWAYS = 15;

/** Grows between two fingers, and leaves the screen when it is swiped up or down. */
export function SwipeAwayPicture({ uri, onGone }: { uri: string; onGone: () => void }) {
  const scale = useSharedValue(1);
  const shift = useSharedValue(0);

  const swipe = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetY([-SIDEWAYS, SIDEWAYS])
    .failOffsetX([-SIDEWAYS, SIDEWAYS])
    .onUpdate(({ translationY }) => {
      shift.value = translationY;
    })
    .onEnd(({ translationY }) => {
      if (Math.abs(translationY) < FAR_ENOUGH) {
        shift.value = withTiming(0);
        return;
      }
      shift.value = withTiming(Math.sign(translationY) * height);
      scheduleOnRN(onGone);
    });
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      scale.value = Math.max(1, event.scale);
    })
    .onEnd(() => {
      scale.value = withTiming(1);
    });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: shift.value }, { scale: scale.value }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(swipe, pinch)}>
      <Animated.View style={[styles.page, moved]}>
        <Image source={{ uri }} style={StyleSheet.absoluteFill} resizeMode="contain" />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ page: { width, height } });
