import type { MeasureOnScreen } from './types';

// Not `measureInWindow`, which counts from below the status bar in React Native 0.85.
export const measureOnScreen: MeasureOnScreen = (view, tell) =>
  view.measure((_x, _y, width, height, x, y) => tell({ x, y, width, height }));
