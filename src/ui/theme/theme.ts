import { createTheme } from '@shopify/restyle';
import {
  buttonIconVariants,
  buttonSizeVariants,
  buttonTextSizeVariants,
  buttonTextVariants,
  buttonVariants,
} from './buttonVariants';
import { cardPaddingVariants, cardRadiusVariants, cardVariants } from './cardVariants';
import { colors } from './colors';
import { darkColors, lightColors } from './roleColors';
import { spacing } from './spacing';
import { textVariants } from './textVariants';
import type { ColorToken } from './tokens';

const lightTokens: Record<ColorToken, string> = { ...colors, ...lightColors };
const darkTokens: Record<ColorToken, string> = { ...colors, ...darkColors };

export const lightTheme = createTheme({
  isDark: false as boolean,
  colors: lightTokens,
  spacing,
  textVariants,
  buttonVariants,
  buttonSizeVariants,
  buttonTextVariants,
  buttonTextSizeVariants,
  buttonIconVariants,
  cardVariants,
  cardRadiusVariants,
  cardPaddingVariants,
});

export type Theme = typeof lightTheme;

export const darkTheme: Theme = { ...lightTheme, isDark: true, colors: darkTokens };
