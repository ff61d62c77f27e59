import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { isRTL } from '@/i18n';
import { AnimatedBox, Box } from '@/ui/kit';
import { DOT_STEP } from '../../components/Dots';
import { DotsIndicator } from '../../components/DotsIndicator';

const MOST_DOTS = 15;
const FORWARD = isRTL ? -1 : 1;

interface BannersIndicatorProps {
  count: number;
  /** The place of the carousel in banners; between the last place and `count` while it wraps round. */
  progress: SharedValue<number>;
}

/** Dots with a marker that follows the finger, and comes in at the first dot while it leaves the last. */
export function BannersIndicator({ count, progress }: BannersIndicatorProps) {
  const dots = Math.min(count, MOST_DOTS);
  const length = dots * DOT_STEP;
  const marker = useAnimatedStyle(() => ({
    transform: [{ translateX: (FORWARD * progress.get() * length) / count }],
  }));

  return (
    <Box marginTop="s16">
      <DotsIndicator count={dots} color="inactiveBannerDot">
        <AnimatedBox flexDirection="row" height="100%" style={marker}>
          <Box width={DOT_STEP} backgroundColor="gray900" />
          <Box
            position="absolute"
            width={DOT_STEP}
            height="100%"
            backgroundColor="gray900"
            style={{ start: -length }}
          />
        </AnimatedBox>
      </DotsIndicator>
    </Box>
  );
}
