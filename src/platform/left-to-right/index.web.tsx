import { View } from 'react-native';
import type { LeftToRightComponent } from './types';

// The web's own property: React Native does not know it.
export const LeftToRight: LeftToRightComponent = ({ children }) => (
  <View {...{ dir: 'ltr' }}>{children}</View>
);
