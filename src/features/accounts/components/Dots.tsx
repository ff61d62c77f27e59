import { Box } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';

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
