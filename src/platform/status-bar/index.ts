import { StatusBar as SystemStatusBar } from 'react-native';
import type { StatusBar } from './types';

export type { BarStyle } from './types';

export const statusBar: StatusBar = {
  // The system draws no background of its own any more: the screen shows through.
  apply: ({ barStyle }) => SystemStatusBar.setBarStyle(barStyle, true),
};
