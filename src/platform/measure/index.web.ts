import type { MeasureOnScreen } from './types';

// `measure` knows nothing of the shift by which a sheet is raised.
export const measureOnScreen: MeasureOnScreen = (view, tell) =>
  view.measureInWindow((x, y, width, height) => tell({ x, y, width, height }));
