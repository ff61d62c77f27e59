import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedBox, Pressable, Text } from '@/ui/kit';

/** Converts a formatted time to seconds: "01:05" returns 65. */
function parseSeconds(time: string): number {
  const [minutes = 0, seconds = 0] = time.split(':').map(Number);
  return minutes * 60 + seconds;
}

const SECOND = { duration: 1000, easing: Easing.linear };

interface CountdownBarProps {
  label: string;
  /** The remaining time as minutes and seconds. */
  time: string;
  /** The duration of the whole countdown. */
  seconds: number;
  onPress?: () => void;
}

/** A bar that fills while the countdown runs. */
export function CountdownBar({ label, time, seconds, onPress }: CountdownBarProps) {
  const elapsed = 1 - parseSeconds(time) / seconds;
  const share = useSharedValue(elapsed);

  useEffect(() => {
    share.value = withTiming(elapsed, SECOND);
  }, [elapsed, share]);

  const fill = useAnimatedStyle(() => ({ width: `${share.value * 100}%` }));

  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : 'timer'}
      disabled={!onPress}
      onPress={onPress}
      backgroundColor="gray200"
      borderRadius={12}
      overflow="hidden"
      alignItems="center"
      paddingVertical="sz15"
      style={({ pressed }) => pressed && styles.pressed}
    >
      <AnimatedBox backgroundColor="gray300" style={[styles.fill, fill]} />
      <Text variant="secondary16-500" color="gray900">
        {label} ({time})
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  fill: { position: 'absolute', start: 0, top: 0, bottom: 0 },
});
