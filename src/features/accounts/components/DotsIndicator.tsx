import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { mask } from '@/platform/mask';
import { Box } from '@/ui/kit';
import { type ColorToken, RV, UNITS } from '@/ui/theme';

const DOT = RV(5);

/** From one dot to the next. */
export const DOT_STEP = DOT + UNITS.s6;

/** The outlines through which an indicator is seen: their own colour never shows. */
export const Dots = ({ count }: { count: number }) => (
  <Box flexDirection="row" gap="s6">
    {Array.from({ length: count }, (_, place) => (
      <Box
        // biome-ignore lint/suspicious/noArrayIndexKey: the dots are their places.
        key={place}
        width={DOT}
        height={DOT}
        borderRadius={DOT / 2}
        backgroundColor="mainForeground"
      />
    ))}
  </Box>
);

interface DotsIndicatorProps {
  count: number;
  color: ColorToken;
  /** What moves behind the dots, and shows through them. */
  children: ReactNode;
}

/** A row of dots that tells how far a strip is scrolled. */
export const DotsIndicator = ({ count, color, children }: DotsIndicatorProps) => (
  <Box alignSelf="center" aria-hidden>
    <Box opacity={0}>
      <Dots count={count} />
    </Box>
    <mask.View maskElement={<Dots count={count} />} style={StyleSheet.absoluteFill}>
      <Box style={StyleSheet.absoluteFill} backgroundColor={color} />
      {children}
    </mask.View>
  </Box>
);
