import { useState } from 'react';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStatusBar } from '@/core/hooks';
import { AnimatedBox } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { HEADER_HEIGHT } from './header/HomeHeader';

/** The scroll offset from which the white page lies under the status bar. */
const PAST_HEADER = 0.2 * HEADER_HEIGHT;

const STRIP_HEIGHT = 50;

const OVER_HEADER = { background: COLORS.transparent, barStyle: 'light-content' } as const;
const OVER_PAGE = { background: COLORS.white, barStyle: 'dark-content' } as const;

/** Keeps the status bar readable while the page scrolls under it. */
export function HomeStatusBar({ scrollY }: { scrollY: SharedValue<number> }) {
  const [isPastHeader, setPastHeader] = useState(false);
  useStatusBar(isPastHeader ? OVER_PAGE : OVER_HEADER);
  useAnimatedReaction(
    () => scrollY.get() > PAST_HEADER,
    (isPast, wasPast) => {
      if (isPast !== wasPast) scheduleOnRN(setPastHeader, isPast);
    },
  );

  const strip = useAnimatedStyle(() => ({
    height: interpolate(scrollY.get(), [0, HEADER_HEIGHT], [0, STRIP_HEIGHT], Extrapolation.CLAMP),
    opacity: interpolate(scrollY.get(), [0, PAST_HEADER], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <AnimatedBox
      pointerEvents="none"
      backgroundColor="mainBackground"
      style={[{ position: 'absolute', top: 0, start: 0, end: 0 }, strip]}
    />
  );
}
