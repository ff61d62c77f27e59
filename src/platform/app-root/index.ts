import { AppRegistry } from 'react-native';
import type { AppRoot } from './types';

export const appRoot: AppRoot = {
  register: (name, open) => {
    AppRegistry.registerComponent(name, open);
  },
};
