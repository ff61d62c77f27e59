import type { MeasureOnScreen } from './types';

// `measureInWindow` counts from below the status bar.
export const measureOnScreen: MeasureOnScreen = (view, tell) =>
  view.measure((_x, _y, width, height, x, y) => tell({ x, y, width, height }));
