import { createBox } from '@shopify/restyle';
import type { ComponentProps } from 'react';
import type { Theme } from '@/ui/theme';

/** A layout box that takes its colours and spacing as tokens of the theme. */
export const Box = createBox<Theme>();

export type BoxProps = ComponentProps<typeof Box>;
