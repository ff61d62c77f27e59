import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../Box';

/** The frame of a screen. A style given by the screen takes the place of the safe area's insets. */
export function Container(props: BoxProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box
      flex={1}
      backgroundColor="mainBackground"
      paddingHorizontal="s16"
      style={{ paddingTop: top, paddingBottom: bottom }}
      {...props}
    />
  );
}
