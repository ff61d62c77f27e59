import { type ReactNode, useEffect, useId, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { mask } from '@/platform/mask';

const SWEEP = 1500;

interface SkeletonLoaderProps {
  /** Simple shapes that serve as a mask: their colours do not matter, only where they are opaque. */
  children: ReactNode;
  backgroundColor?: string;
  highlightColor?: string;
}

/** Placeholders for content that is loading, with a band of light that sweeps over them. */
export function SkeletonLoader({
  children,
  backgroundColor = '#E6E6E6',
  highlightColor = '#FFF',
}: SkeletonLoaderProps) {
  const [size, setSize] = useState<LayoutRectangle>();
  const width = size?.width ?? 0;
  const progress = useSharedValue(0);
  const band = useId();

  useEffect(() => {
    progress.value = withRepeat(withTiming(1, { duration: SWEEP }), -1);
  }, [progress]);

  const sweep = useAnimatedStyle(() => ({ transform: [{ translateX: width * (2 * progress.value - 1) }] }));

  if (!size) return <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>{children}</View>;
  return (
    <mask.View maskElement={<View>{children}</View>} style={{ width, height: size.height }}>
      <View style={[StyleSheet.absoluteFill, styles.clipped, { backgroundColor }]}>
        <Animated.View style={[StyleSheet.absoluteFill, sweep]}>
          <Svg width="100%" height="100%">
            <LinearGradient
              id={band}
              gradientUnits="userSpaceOnUse"
              x1={0}
              y1={0}
              x2={width}
              y2={size.height}
            >
              <Stop offset="0" stopColor={highlightColor} stopOpacity={0} />
              <Stop offset="0.5" stopColor={highlightColor} />
              <Stop offset="1" stopColor={highlightColor} stopOpacity={0} />
            </LinearGradient>

            <Rect width="100%" height="100%" fill={`url(#${band})`} />
          </Svg>
        </Animated.View>
      </View>
    </mask.View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
