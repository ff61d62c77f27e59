import { getApps } from '@react-native-firebase/app';
import {
  getCrashlytics,
  recordError,
  setAttribute,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics';
import type { ErrorRecorder } from './types';

/** A build without the service's key file has no app there, and records nothing. */
const configured = () => getApps().length > 0;

export const errorRecorder: ErrorRecorder = {
  collect: async (enabled) => {
    if (configured()) await setCrashlyticsCollectionEnabled(getCrashlytics(), enabled);
  },
  setUserId: (id) => {
    if (configured()) setUserId(getCrashlytics(), id);
  },
  setAttribute: (name, value) => {
    // The service throws at anything but a text, as at a field that the backend has left out.
    if (configured()) setAttribute(getCrashlytics(), name, String(value));
  },
  record: (error) => {
    if (configured()) recordError(getCrashlytics(), error);
  },
};
