import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import type { Analytics } from './types';

/** A build without the service's key file has no app there, and tells nothing. */
const whenConfigured =
  <Args extends unknown[]>(tell: (...args: Args) => Promise<void> | void) =>
  async (...args: Args) => {
    if (getApps().length > 0) await tell(...args);
  };

export const analytics: Analytics = {
  collect: whenConfigured((enabled) => setAnalyticsCollectionEnabled(getAnalytics(), enabled)),
  logEvent: whenConfigured((name, params) => logEvent(getAnalytics(), name, params)),
  logScreenView: whenConfigured((name) =>
    logEvent(getAnalytics(), 'screen_view', { screen_name: name, screen_class: name }),
  ),
  setUserId: whenConfigured((id) => setUserId(getAnalytics(), id)),
  setUserProperties: whenConfigured((properties) => setUserProperties(getAnalytics(), properties)),
};
