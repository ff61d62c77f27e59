import { extendDevice } from '../virtualDevice';
import type { PictureCache } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** How often the app has cleared its pictures. A web page cannot clear the browser's own cache. */
    pictureClearings: number;
  }
}

extendDevice({ pictureClearings: 0 });

export const pictureCache: PictureCache = {
  clear: async () => {
    globalThis.device.pictureClearings += 1;
  },
};
