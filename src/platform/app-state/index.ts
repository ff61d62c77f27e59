import { type AppStateStatus, AppState as System } from 'react-native';
import type { AppState, AppStateName } from './types';

const named = (state: AppStateStatus): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppState = {
  get current() {
    return named(System.currentState);
  },
  listen: (onChange) => {
    const subscription = System.addEventListener('change', (state) => onChange(named(state)));
    return () => subscription.remove();
  },
};
