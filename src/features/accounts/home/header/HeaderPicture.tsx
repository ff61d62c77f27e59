import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useRegulation } from '@/core/hooks';
import { COLORS } from '@/ui/theme';

const PRICES = 'M-10 226L44 198L78 210L126 160L164 178L214 118L252 138L304 74L342 92L410 20';

/**
 * The dark picture behind the home header. It is green for users with a verified identity and orange for all others.
 */
export function HeaderPicture() {
  const glow = useId();
  const tone = useRegulation().kycStatus === 'verified' ? COLORS.mainGreen : COLORS.orange;
  return (
    // In React Native 0.86, the percentage size of an absolutely positioned view leaves out its parent's padding.
    // Without the `View`, the `Svg` would not fill the header.
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 393 217" preserveAspectRatio="xMidYMin slice">
        <RadialGradient id={glow} cx="85%" cy="0%" r="90%">
          <Stop offset="0" stopColor={tone} stopOpacity={0.42} />
          <Stop offset="1" stopColor={tone} stopOpacity={0} />
        </RadialGradient>
        <Rect width="393" height="400" fill={COLORS.dark} />
        <Rect width="393" height="400" fill={`url(#${glow})`} />
        <Path d={`${PRICES}V400H-10Z`} fill={tone} fillOpacity={0.05} />
        <Path
          d={PRICES}
          fill="none"
          stroke={tone}
          strokeOpacity={0.28}
          strokeWidth="1.5"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
