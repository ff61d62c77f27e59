import type { ReactNode } from 'react';

/** Lays out its children from left to right, in every language. */
export type LeftToRightComponent = (props: { children: ReactNode }) => ReactNode;
