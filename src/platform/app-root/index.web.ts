import { AppRegistry } from 'react-native';
import type { AppRoot } from './types';

export const appRoot: AppRoot = {
  register: (name, open) => {
    AppRegistry.registerComponent(name, open);
    AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
  },
};
