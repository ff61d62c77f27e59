import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  say: (words) => AccessibilityInfo.announceForAccessibility(words),
  // It would gather the words in the box, and they would be read twice.
  frame: () => ({}),
};
