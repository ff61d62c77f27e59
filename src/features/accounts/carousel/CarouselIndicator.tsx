import { StyleSheet } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { isRTL } from '@/i18n';
import { AnimatedBox } from '@/ui/kit';
import { DotsIndicator } from '../components/DotsIndicator';

/** Three dots that fill up from the beginning as a strip is scrolled. */
export function CarouselIndicator({ percent }: { percent: SharedValue<number> }) {
  const fill = useAnimatedStyle(() => ({ transform: [{ scaleX: percent.get() / 100 }] }));
  return (
    <DotsIndicator count={3} color="inactiveStepsBackground">
      <AnimatedBox
        style={[StyleSheet.absoluteFill, { transformOrigin: isRTL ? 'right' : 'left' }, fill]}
        backgroundColor="activeStepsBackground"
      />
    </DotsIndicator>
  );
}
