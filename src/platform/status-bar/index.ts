import { StatusBar as SystemStatusBar } from 'react-native';
import type { StatusBar } from './types';

export type { BarStyle } from './types';

export const statusBar: StatusBar = {
  // `background` is not used, because Android no longer draws one behind the status bar: the screen shows through.
  apply: ({ barStyle }) => SystemStatusBar.setBarStyle(barStyle, true),
};
