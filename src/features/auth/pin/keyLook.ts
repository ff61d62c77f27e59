import type { ViewStyle } from 'react-native';
import { scaleWidthSize } from '@/ui/theme';

const SIZE = scaleWidthSize(75);

/** Every cell of the keypad, the empty one too. */
export const keyLook: ViewStyle = {
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
};
