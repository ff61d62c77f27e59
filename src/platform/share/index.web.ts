import { files } from '../files';
import { extendDevice } from '../virtualDevice';
import { pictureOf } from './pictureOf';
import type { Share } from './types';

/** A text with its title, or a file in base64. */
interface Shared {
  message?: string;
  title?: string;
  mimeType?: string;
  data?: string;
}

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** What was passed to the share sheet, the newest last. */
    readonly shared: Shared[];
  }
}

const shared: Shared[] = [];
extendDevice({ shared });

export const share: Share = {
  text: async (message, title) => {
    shared.push({ message, title });
  },
  file: async (uri, mimeType) => {
    shared.push({ mimeType, data: await files.read(uri) });
  },
  view: async (view) => share.file(await pictureOf(view), 'image/png'),
};
