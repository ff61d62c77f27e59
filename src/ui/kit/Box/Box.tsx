import { createBox } from '@shopify/restyle';
import type { ComponentProps } from 'react';
import type { Theme } from '@/ui/theme';

/** A layout box whose colours and spacing are named by the theme. */
export const Box = createBox<Theme>();

export type BoxProps = ComponentProps<typeof Box>;
