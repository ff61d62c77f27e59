/**
 * The names under which `platform/fonts` registers the app's two typefaces:
 * one for titles and large amounts, one for everything else.
 */
export const FONT_FAMILIES = {
  primary: 'SF Pro Display',
  secondary: 'SF Pro Text',
} as const;
