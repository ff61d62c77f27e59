import Constants from 'expo-constants';
import type { Environment } from './types';

const settings: Record<string, string | undefined> = Constants.expoConfig?.extra?.settings ?? {};

export const environment: Environment = { read: (name) => settings[name] };
