import { createText } from '@shopify/restyle';
import type { ComponentProps } from 'react';
import { Text as SystemText } from '@/platform/text';
import type { Theme } from '@/ui/theme';

/** A text in one of the theme's styles. */
export const Text = createText<Theme>(SystemText);

export type TextProps = ComponentProps<typeof Text>;
export type TextVariant = NonNullable<TextProps['variant']>;
