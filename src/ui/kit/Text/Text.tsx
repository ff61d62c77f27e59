import { createText } from '@shopify/restyle';
import type { ComponentProps } from 'react';
import type { TextProps as SystemTextProps } from 'react-native';
import { isRTL } from '@/i18n';
import { Text as SystemText } from '@/platform/text';
import type { Theme } from '@/ui/theme';
import { orderMark } from './ownOrder';

const TextInOwnOrder = ({ children, ...text }: SystemTextProps) => (
  <SystemText {...text}>
    {orderMark(children) || null}
    {children}
  </SystemText>
);

/** A text in one of the theme's styles. */
export const Text = createText<Theme>(isRTL ? TextInOwnOrder : SystemText);

export type TextProps = ComponentProps<typeof Text>;
export type TextVariant = NonNullable<TextProps['variant']>;
