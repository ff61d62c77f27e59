import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import type { Browser } from './types';

export const browser: Browser = {
  isAvailable: async () => (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  open: async (url) => {
    await openBrowserAsync(url);
  },
};
