import { readFileSync } from 'node:fs';
import { processColor, StyleSheet } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

// biome-ignore lint/suspicious/noReactNativeDeepImports: the list of styles stands nowhere else
const STYLES = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
const kotlin = readFileSync(
  'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react/uimanager/ReactAccessibilityDelegate.kt',
  'utf8',
);
const ROLES: string[] =
  /enum class AccessibilityRole \{([^;]*);/.exec(kotlin)?.[1]?.toLowerCase().match(/\w+/g) ?? [];

/** How far the app's typefaces reach above the line of writing and below it, and their g alone, for a size of 1. */
const FACE = { above: 0.97, below: 0.24, g: 0.2 };
/** The same of the one that Thai is written in, and how high a tone stands on a letter. */
const THAI = { above: 1.06, below: 0.45, tone: 0.85 };

/** Android centres a typeface in the line, however low that is, and cuts the text at both ends. */
const isCut = ({ fontSize = 14, lineHeight = Infinity, paddingTop = 0, paddingBottom = 0 }) =>
  (lineHeight + (FACE.below - FACE.above) * fontSize) / 2 + paddingBottom < FACE.g * fontSize ||
  (lineHeight + (THAI.above - THAI.below) * fontSize) / 2 + paddingTop < THAI.tone * fontSize;

/** What a browser puts up with and Android does not, in a drawn tree. */
export function* nativeFaults(node: ReactTestRendererNode, parent = ''): Generator<string> {
  if (typeof node === 'string') {
    if (node && !/Text|TSpan/.test(parent)) yield `"${node}" stands in ${parent}, outside a text`;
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
