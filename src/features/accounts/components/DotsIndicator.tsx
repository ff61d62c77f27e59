import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { mask } from '@/platform/mask';
import { Box } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';
import { Dots } from './Dots';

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
