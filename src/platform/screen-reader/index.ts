import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from './types';

let isOn = false;
const note = (answer: boolean) => {
  isOn = answer;
};
AccessibilityInfo.isScreenReaderEnabled().then(note, () => {});
AccessibilityInfo.addEventListener('screenReaderChanged', note);

export const screenReader: ScreenReader = {
  get isOn() {
    return isOn;
  },
  say: (words) => AccessibilityInfo.announceForAccessibility(words),
  // Android would read the texts in a box with a role or a name all at once, and then each of them again.
  frame: () => ({}),
};
