import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/**
 * The system's text. It starts where the layout starts, whatever its script: in a layout from right to left,
 * `textAlign` "left" is the right side and "right" the left one.
 */
export type TextComponent = ComponentType<TextProps>;
