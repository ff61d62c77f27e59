import { getApps } from '@react-native-firebase/app';
import {
  getCrashlytics,
  recordError,
  setAttribute,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';
import type { ErrorRecorder } from './types';

/** A build without the service's key file has no app there, and records nothing. */
const configured = () => getApps().length > 0;

export const errorRecorder: ErrorRecorder = {
  collect: async (enabled) => {
    if (configured()) await setCrashlyticsCollectionEnabled(getCrashlytics(), enabled);
  },
  setAttribute: (name, value) => {
    if (configured()) setAttribute(getCrashlytics(), name, value);
  },
  record: (error) => {
    if (configured()) recordError(getCrashlytics(), error);
  },
};
