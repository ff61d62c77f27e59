export { COLORS } from './palette';
export { LAYOUT, RV, scaleHeightSize, scaleWidthSize } from './scaling';
export { spacing } from './spacing';
export { darkTheme, lightTheme, type Theme } from './theme';
export type { ColorToken, SpacingToken } from './tokens';
export { FONT_FAMILIES } from './typography';
export { UNITS } from './units';
export { useTheme } from './useTheme';
