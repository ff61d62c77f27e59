import type { MFileRef } from '@/api';
import { reportFailure } from '@/core/notices/processError';
import { pickers } from '@/platform/pickers';
import { toFileRef } from './pickedFiles';

/** A photo held in memory, ready to be sent. */
export interface Photo {
  file: MFileRef;
  /** In bytes. */
  size: number;
  /** A data URL for showing the photo. */
  uri: string;
}

/**
 * Returns `undefined` when the user closes the picker. A failure is shown to the user and returns `undefined` too.
 * The picker's copy on the disk is always deleted.
 */
export async function pickPhoto(namespace = 'pickPhoto'): Promise<Photo | undefined> {
  try {
    const picked = await pickers.photo();
    if (!picked) return undefined;
    const { data, type, fileName } = await toFileRef(picked).finally(() => pickers.discard(picked));
    return {
      file: { data, type, fileName: fileName || 'image.png' },
      size: picked.size || Math.floor((data.length * 3) / 4),
      uri: `data:${type};base64,${data}`,
    };
  } catch (failure) {
    reportFailure(namespace, failure);
    return undefined;
  }
}
