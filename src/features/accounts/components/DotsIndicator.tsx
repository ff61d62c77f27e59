import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { mask } from '@/platform/mask';
import { Box } from '@/ui/kit';
import { type ColorToken, RV, UNITS } from '@/ui/theme';

const DOT = RV(5);

/** Distance from the start of one dot to the start of the next. */
export const DOT_STEP = DOT + UNITS.s6;

/** The dots as a mask or as a placeholder. Their own colour is never visible. */
export const Dots = ({ count }: { count: number }) => (
  <Box flexDirection="row" gap="s6">
    {Array.from({ length: count }, (_, index) => (
      <Box
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot has no identity but its index
        key={index}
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
  /** The moving content that is visible through the dots. */
  children: ReactNode;
}

/** A row of dots that shows the scroll position of a horizontal list. */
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
