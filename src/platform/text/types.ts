import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/**
 * The system's text. It starts at the side where the layout starts, whatever its script. In a layout from right to
 * left, `textAlign` "left" means the right side and "right" the left side.
 */
export type TextComponent = ComponentType<TextProps>;
