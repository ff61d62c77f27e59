import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { hasFirebase } from '../firebase';
import type { Analytics } from './types';

const whenConfigured =
  <Args extends unknown[]>(tell: (...args: Args) => Promise<void> | void) =>
  async (...args: Args) => {
    if (hasFirebase()) await tell(...args);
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
