import type { TextStyle } from 'react-native';
import { isRTL } from '@/i18n';
import { COLORS, FONT_FAMILIES } from '@/ui/theme';

/** The basic style of every text field. `scale` adapts its sizes to the window. */
export const fieldLook = (scale: (size: number) => number = Number): TextStyle => ({
  backgroundColor: COLORS.greyField,
  borderColor: COLORS.borderInputColor,
  borderRadius: scale(10),
  borderWidth: 0.5,
  color: COLORS.black,
  fontFamily: FONT_FAMILIES.secondary,
  fontSize: scale(16),
  // The browser's own focus ring would cover the border that shows the focus.
  outlineStyle: 'solid',
  outlineWidth: 0,
  padding: scale(12),
  textAlign: isRTL ? 'right' : 'left',
});
