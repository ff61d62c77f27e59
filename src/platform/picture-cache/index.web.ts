import { extendDevice } from '../virtualDevice';
import type { PictureCache } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** How often the app had its pictures forgotten. A page cannot reach the browser's own cache. */
    pictureClearings: number;
  }
}

extendDevice({ pictureClearings: 0 });

export const pictureCache: PictureCache = {
  clear: async () => {
    globalThis.device.pictureClearings += 1;
  },
};
