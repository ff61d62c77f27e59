/**
 * The names under which `platform/fonts` registers the app's two typefaces: `primary` is for titles and large
 * amounts, `secondary` for everything else.
 */
export const FONT_FAMILIES = {
  primary: 'SF Pro Display',
  secondary: 'SF Pro Text',
} as const;
