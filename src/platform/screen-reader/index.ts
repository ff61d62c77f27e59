import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  say: (words) => AccessibilityInfo.announceForAccessibility(words),
  // Android would read the texts in a box with a role or a name all at once, and then each of them again.
  frame: () => ({}),
};
