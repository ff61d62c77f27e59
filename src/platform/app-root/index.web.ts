import { AppRegistry } from 'react-native';
import type { AppRoot } from './types';

export const appRoot: AppRoot = {
  register: (name, Root) => {
    AppRegistry.registerComponent(name, () => Root);
    AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
  },
};
