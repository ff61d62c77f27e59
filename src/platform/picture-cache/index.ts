import { Image } from 'expo-image';
import type { PictureCache } from './types';

export const pictureCache: PictureCache = {
  clear: async () => {
    const cleared = await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]);
    // The library answers false, and does nothing, while the app has no window.
    if (cleared.includes(false)) throw new Error('The pictures were not cleared');
  },
};
