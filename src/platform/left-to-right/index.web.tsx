import { View } from 'react-native';
import type { LeftToRightComponent } from './types';

// `dir` is a prop of react-native-web. React Native's types do not have it.
export const LeftToRight: LeftToRightComponent = ({ children }) => (
  <View {...{ dir: 'ltr' }}>{children}</View>
);
