import { Text as BrowserText, StyleSheet, type TextStyle } from 'react-native';
import type { TextComponent } from './types';

const fromRightToLeft = (align: TextStyle['textAlign'] = 'auto') => {
  if (align === 'center' || align === 'justify') return align;
  return align === 'right' ? 'left' : 'right';
};

/** A browser takes left and right as they are, and starts a text without either at the side of its script. */
export const Text: TextComponent = ({ style, ...text }) => {
  if (document.documentElement.dir !== 'rtl') return <BrowserText {...text} style={style} />;
  const { textAlign } = StyleSheet.flatten(style) ?? {};
  return <BrowserText {...text} style={[style, { textAlign: fromRightToLeft(textAlign) }]} />;
};
