import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from './Box';
import { OnLight } from './OnLight';

/** The frame of a screen. A `style` from the screen replaces the padding for the system bars. */
export function Container({ backgroundColor = 'mainBackground', children, ...box }: BoxProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box
      flex={1}
      backgroundColor={backgroundColor}
      paddingHorizontal="s16"
      style={{ paddingTop: top, paddingBottom: bottom }}
      {...box}
    >
      <OnLight when={backgroundColor === 'mainBackground'}>{children}</OnLight>
    </Box>
  );
}
