import { I18nManager } from 'react-native';
import type { Direction } from './types';

export const direction: Direction = {
  set: (rightToLeft) => {
    I18nManager.allowRTL(rightToLeft);
    I18nManager.forceRTL(rightToLeft);
  },
  Root: ({ children }) => children,
};
