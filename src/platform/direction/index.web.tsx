import { View } from 'react-native';
import type { Direction } from './types';

export const direction: Direction = {
  set: (rightToLeft) => {
    document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';
  },
  // react-native-web resolves start and end by the language of the nearest view that names one, else from left to
  // right. Naming one costs a first start some time.
  Root: ({ rightToLeft, children }) => (
    <View {...(rightToLeft && { lang: 'ar' })} style={{ flex: 1 }}>
      {children}
    </View>
  ),
};
