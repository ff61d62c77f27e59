import { readFileSync } from 'node:fs';
import { processColor, StyleSheet } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

// biome-ignore lint/suspicious/noReactNativeDeepImports: React Native does not export its list of styles
const STYLES = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
const kotlin = readFileSync(
  'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react/uimanager/ReactAccessibilityDelegate.kt',
  'utf8',
);
const ROLES: string[] =
  /enum class AccessibilityRole \{([^;]*);/.exec(kotlin)?.[1]?.toLowerCase().match(/\w+/g) ?? [];

/**
 * How far the app's fonts reach above and below the baseline, and their letter "g" below it, as shares of the font
 * size.
 */
const FACE = { above: 0.97, below: 0.24, g: 0.2 };
/**
 * The same for the font that Thai is written in. `tone` is how far a tone mark on a letter reaches above the
 * baseline.
 */
const THAI = { above: 1.06, below: 0.45, tone: 0.85 };

/** Android centres the font in the line, even in a line that is too low, and cuts the text at both edges. */
const isCut = ({ fontSize = 14, lineHeight = Infinity, paddingTop = 0, paddingBottom = 0 }) =>
  (lineHeight + (FACE.below - FACE.above) * fontSize) / 2 + paddingBottom < FACE.g * fontSize ||
  (lineHeight + (THAI.above - THAI.below) * fontSize) / 2 + paddingTop < THAI.tone * fontSize;

/** Reports what a browser accepts in a rendered tree and Android does not. */
export function* nativeFaults(node: ReactTestRendererNode, parent = ''): Generator<string> {
  if (typeof node === 'string') {
    if (node && !/Text|TSpan/.test(parent)) yield `"${node}" is in ${parent}, outside a Text`;
    return;
  }
  const { type, props, children } = node;
  if (props.accessibilityRole && !ROLES.includes(props.accessibilityRole))
    yield `${type} has the role ${props.accessibilityRole}`;
  if (/NaN|undefined|Infinity/.test(props.d ?? '')) yield `${type} has the path ${props.d}`;
  const style = StyleSheet.flatten(props.style) ?? {};
  if (!/Text/.test(parent) && isCut(style)) yield `${type} "${children}" cuts its letters`;
  for (const [name, value] of Object.entries(style)) {
    if (value == null) continue;
    const isWrong =
      !(name in STYLES) ||
      Number.isNaN(value) ||
      (/color$/i.test(name) && processColor(value as string) == null) ||
      (typeof value === 'string' && /^-?[\d.]+(px|r?em|v[hw])$/.test(value));
    if (isWrong) yield `${type} has the style ${name}: ${JSON.stringify(value)}`;
  }
  for (const child of children ?? []) yield* nativeFaults(child, type);
}
