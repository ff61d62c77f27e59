import { StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';
import { COLORS } from '@/ui/theme';

/** Shown while a captcha's picture is missing or cannot be displayed. */
export function Placeholder() {
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 160 44" preserveAspectRatio="xMidYMid slice">
        <Rect width="160" height="44" fill={COLORS.gray100} />
        <Path
          d="M-4 30c22-26 40 16 62-6s40-22 58 0 32 8 52-8M-4 14c26 22 44-14 70 4s52 20 102-8"
          fill="none"
          stroke={COLORS.gray300}
          strokeWidth="1.5"
        />
      </Svg>
    </View>
  );
}
