import type { MeasureOnScreen } from './types';

// Not `measure`, which ignores the transform that raises a sheet in react-native-web 0.21.
export const measureOnScreen: MeasureOnScreen = (view, tell) =>
  view.measureInWindow((x, y, width, height) => tell({ x, y, width, height }));
