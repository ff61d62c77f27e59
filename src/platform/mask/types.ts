import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Shows its children only where the mask is opaque. */
export interface Mask {
  View(props: { maskElement: ReactElement; style?: StyleProp<ViewStyle>; children: ReactNode }): ReactNode;
}
