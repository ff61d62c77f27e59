import {
  getCrashlytics,
  recordError,
  setAttribute,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics';
import { hasFirebase } from '../firebase';
import type { ErrorRecorder } from './types';

export const errorRecorder: ErrorRecorder = {
  collect: async (enabled) => {
    if (hasFirebase()) await setCrashlyticsCollectionEnabled(getCrashlytics(), enabled);
  },
  setUserId: (id) => {
    if (hasFirebase()) setUserId(getCrashlytics(), id);
  },
  setAttribute: (name, value) => {
    // `setAttribute` throws for anything but a string, and the backend may leave a field out.
    if (hasFirebase()) setAttribute(getCrashlytics(), name, String(value));
  },
  record: (error) => {
    if (hasFirebase()) recordError(getCrashlytics(), error);
  },
};
