import { Image } from 'expo-image';
import type { PictureCache } from './types';

export const pictureCache: PictureCache = {
  clear: async () => {
    const cleared = await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]);
    // expo-image 57 resolves to `false`, and clears nothing, while the app has no window.
    if (cleared.includes(false)) throw new Error('The pictures were not cleared');
  },
};
