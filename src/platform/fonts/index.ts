import type { Fonts } from './types';

/** The Android build contains the typefaces as two font families, so nothing has to be loaded at start. */
export const fonts: Fonts = { register: () => {} };
