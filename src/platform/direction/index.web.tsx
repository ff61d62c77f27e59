import { View } from 'react-native';
import type { Direction } from './types';

export const direction: Direction = {
  set: (rightToLeft) => {
    document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';
  },
  // react-native-web 0.21 resolves `start` and `end` by the `lang` of the nearest view that has one, and otherwise
  // from left to right. `lang` is set only where needed, because it slows down the first start.
  Root: ({ rightToLeft, children }) => (
    <View {...(rightToLeft && { lang: 'ar' })} style={{ flex: 1 }}>
      {children}
    </View>
  ),
};
