import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import type { AppVersion } from './types';

export const appVersion: AppVersion = {
  name: nativeApplicationVersion ?? '',
  build: nativeBuildVersion ?? '',
};
