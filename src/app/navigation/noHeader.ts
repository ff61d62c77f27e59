/** Screens draw their own header. */
export const NO_HEADER = { headerShown: false } as const;
