import { Text as BrowserText, StyleSheet, type TextStyle } from 'react-native';
import type { TextComponent } from './types';

const fromRightToLeft = (align: TextStyle['textAlign'] = 'auto') => {
  if (align === 'center' || align === 'justify') return align;
  return align === 'right' ? 'left' : 'right';
};

/** Browsers take left and right literally, and start a text without `textAlign` at the side of its script. */
export const Text: TextComponent = ({ style, ...text }) => {
  if (document.documentElement.dir !== 'rtl') return <BrowserText {...text} style={style} />;
  const { textAlign } = StyleSheet.flatten(style) ?? {};
  return <BrowserText {...text} style={[style, { textAlign: fromRightToLeft(textAlign) }]} />;
};
