import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useNow } from '@/core/hooks';
import { formatTime } from '@/core/utils';
import { Box, COLORS } from '@/ui/kit';
import { RoundButton } from '../audio/AudioCards';

export const BUTTON_SIZE = 52;
const RIPPLE_MS = 1200;
const RING_DELAYS_MS = [0, 400, 800];
const FADING_MS = 200;

interface RecordingButtonProps {
  label: string;
  isRecording: boolean;
  loading: boolean;
  onPress: () => void;
}

export const RecordingButton = ({ isRecording, ...button }: RecordingButtonProps) => (
  <Box>
    {RING_DELAYS_MS.map((delay) => (
      <Ring key={delay} delay={delay} isRecording={isRecording} />
    ))}
    <RoundButton icon="Microphone" size={BUTTON_SIZE} {...button} />
  </Box>
);

function Ring({ delay, isRecording }: { delay: number; isRecording: boolean }) {
  // At 1 the ring has reached its full size and is transparent.
  const spread = useSharedValue(1);
  useEffect(() => {
    const ripple = () => withTiming(1, { duration: RIPPLE_MS, easing: Easing.out(Easing.ease) });
    spread.value = isRecording
      ? withDelay(delay, withSequence(withTiming(0, { duration: 0 }), withRepeat(ripple(), -1)))
      : withTiming(1, { duration: FADING_MS });
  }, [spread, delay, isRecording]);
  const style = useAnimatedStyle(() => ({
    opacity: 0.6 * (1 - spread.value),
    transform: [{ scale: 1 + spread.value / 2 }],
  }));
  return <Animated.View style={[styles.ring, style]} />;
}

/** The time since the component was mounted. */
export function RecordingTimer() {
  const [since] = useState(Date.now);
  return formatTime(Math.max(0, Math.round((useNow() - since) / 1000)));
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: COLORS.darkBlue,
    pointerEvents: 'none',
  },
});
