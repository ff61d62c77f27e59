import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/kit/Box';

/** The upper corners become square while the sheet is dragged to the top. */
export function FullScreenBottomSheetBackground({ style, animatedIndex }: BottomSheetBackgroundProps) {
  const corners = useAnimatedStyle(() => {
    const radius = interpolate(animatedIndex.get(), [0, 1], [16, 0], Extrapolation.CLAMP);
    return { borderTopLeftRadius: radius, borderTopRightRadius: radius };
  });
  return <AnimatedBox backgroundColor="mainBackground" style={[style, corners]} />;
}
