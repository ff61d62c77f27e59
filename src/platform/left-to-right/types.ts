import type { ReactNode } from 'react';

/** Lays out from left to right what stands in it, in every language. */
export type LeftToRightComponent = (props: { children: ReactNode }) => ReactNode;
