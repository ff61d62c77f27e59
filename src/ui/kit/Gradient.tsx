import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';

interface GradientProps {
  colors: readonly [string, string];
  /** By default, the colours run from left to right, also in Arabic. */
  direction?: 'right' | 'down';
}

/**
 * Fills its parent with a gradient. In a browser it covers an icon beside it, unless the icon has a `Box` of its own.
 *
 * Do not use expo-linear-gradient for that: the replay of @sentry/react-native 8.35 turns its gradients black. It is only
 * installed because react-native-gifted-charts 1.4 does not load without it.
 */
export function Gradient({ colors: [from, to], direction = 'right' }: GradientProps) {
  const gradient = useId();
  const isDown = direction === 'down';
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {/* The view box, because react-native-svg 15.15 does not resize shapes in percent with their view. */}
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <LinearGradient id={gradient} x1={0} y1={0} x2={isDown ? 0 : 1} y2={isDown ? 1 : 0}>
          <Stop offset={0} stopColor={from} />
          <Stop offset={1} stopColor={to} />
        </LinearGradient>
        <Rect width={100} height={100} fill={`url(#${gradient})`} />
      </Svg>
    </View>
  );
}
