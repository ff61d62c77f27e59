import type { TextStyle, ViewStyle } from 'react-native';
import type { colors } from './colors';
import type { lightColors } from './roleColors';
import type { spacing } from './spacing';

export type ColorToken = keyof typeof colors | keyof typeof lightColors;
export type SpacingToken = keyof typeof spacing;

type ColorField = 'color' | 'backgroundColor' | 'borderColor';
type SpacingField =
  | 'gap'
  | 'padding'
  | 'paddingHorizontal'
  | 'paddingVertical'
  | 'paddingTop'
  | 'paddingBottom'
  | 'marginTop'
  | 'marginBottom';

/** One variant in a table of variants: a style whose colours and spacing are tokens of the theme. */
export type Look = Omit<ViewStyle & TextStyle, ColorField | SpacingField> &
  Partial<Record<ColorField, ColorToken>> &
  Partial<Record<SpacingField, SpacingToken>>;
