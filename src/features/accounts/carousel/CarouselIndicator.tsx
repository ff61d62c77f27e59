import { StyleSheet } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { isRTL } from '@/i18n';
import { mask } from '@/platform/mask';
import { AnimatedBox, Box } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';

const DOTS = ['first', 'second', 'third'];
const SIZE = RV(5);
const WIDTH = DOTS.length * SIZE + (DOTS.length - 1) * UNITS.s6;

const dots = (
  <Box flexDirection="row" gap="s6">
    {DOTS.map((dot) => (
      <Box
        key={dot}
        width={SIZE}
        height={SIZE}
        borderRadius={SIZE / 2}
        backgroundColor="inactiveStepsBackground"
      />
    ))}
  </Box>
);

/** Three dots that fill up from the beginning as a strip is scrolled. */
export function CarouselIndicator({ percent }: { percent: SharedValue<number> }) {
  const fill = useAnimatedStyle(() => ({ transform: [{ scaleX: percent.get() / 100 }] }));
  return (
    <Box alignSelf="center" aria-hidden>
      <mask.View maskElement={dots} style={{ width: WIDTH, height: SIZE }}>
        <Box style={StyleSheet.absoluteFill} backgroundColor="inactiveStepsBackground" />
        <AnimatedBox
          style={[StyleSheet.absoluteFill, { transformOrigin: isRTL ? 'right' : 'left' }, fill]}
          backgroundColor="activeStepsBackground"
        />
      </mask.View>
    </Box>
  );
}
