import type { Fonts } from './types';

/** The build carries the typefaces as two families of the system, so there is nothing to wait for at start. */
export const fonts: Fonts = { register: () => {} };
