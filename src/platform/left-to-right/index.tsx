import { View } from 'react-native';
import type { LeftToRightComponent } from './types';

export const LeftToRight: LeftToRightComponent = ({ children }) => (
  <View style={{ direction: 'ltr' }}>{children}</View>
);
