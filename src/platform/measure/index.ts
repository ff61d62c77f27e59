import type { MeasureOnScreen } from './types';

// Not `measureInWindow`, which counted from below the status bar before React Native 0.86.
export const measureOnScreen: MeasureOnScreen = (view, tell) =>
  view.measure((_x, _y, width, height, x, y) => tell({ x, y, width, height }));
