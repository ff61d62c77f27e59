import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box } from '@/ui/kit';
import { slides } from './slides';

interface CarouselIndicatorProps {
  /** 0 on the first slide, 1 on the second; the loop carries it on beyond the last. */
  absoluteProgress: SharedValue<number>;
  index: number;
}

/** One bar of the row above the slides, full while its slide is shown. */
export function CarouselIndicator({ absoluteProgress, index }: CarouselIndicatorProps) {
  const fill = useAnimatedStyle(() => {
    const count = slides.length;
    const progress = ((absoluteProgress.value % count) + count) % count;
    // After the last slide comes the first.
    const place = index === 0 && progress > count - 1 ? progress - count : progress;
    const percent = interpolate(place, [index - 1, index, index + 1], [0, 100, 0], 'clamp');
    return { width: `${percent}%` };
  });

  return (
    <Box width={20} height={3} borderRadius={2} overflow="hidden" style={{ backgroundColor: '#2D2F2E' }}>
      <Animated.View style={[{ height: 3, borderRadius: 2, backgroundColor: 'white' }, fill]} />
    </Box>
  );
}
