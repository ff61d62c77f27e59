import { useEffect, useState } from 'react';
import type { MFileRef } from '@/api/records/shared';
import { logError } from '@/core/errors/logError';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { onSessionEnd } from '@/core/stores/auth';
import { translate } from '@/i18n/translate';
import { files } from '@/platform/files';
import { pickers } from '@/platform/pickers';
import type { PickedFile } from '@/platform/pickers/types';

/** Has the shape of an error response, so that `processError` and failed actions tell the user which file it was. */
export class UnreadableFileError extends Error {
  readonly data: { message: string };

  constructor(name: string) {
    super(translate('common:commonToastsErrors.fileUnreadable', { name }));
    this.data = { message: this.message };
  }
}

/**
 * Returns the file in the form that the backend expects. Throws if the file is empty or cannot be read, because it
 * must not count as sent.
 */
export async function toFileRef({ uri, name, type }: Omit<PickedFile, 'size'>): Promise<MFileRef> {
  const data = await files.read(uri).catch(() => '');
  if (!data) throw new UnreadableFileError(name);
  return { data, fileName: name, type };
}

/**
 * A copy that cannot be deleted must not stop anything else. The next start or the end of the session tries again.
 */
function tidy(remove: () => void) {
  try {
    remove();
  } catch (error) {
    logError({ namespace: 'pickedFiles.discard', errorObject: error });
  }
}

export const discardCopies = (picked: PickedFile[]) => tidy(() => picked.forEach(pickers.discard));

/** Returns a function that returns a picked file unchanged, and deletes its copy when the component unmounts. */
export function useDiscardOnLeave() {
  const isMounted = useIsMounted();
  const [kept] = useState<PickedFile[]>(() => []);
  useEffect(() => () => discardCopies(kept.splice(0)), [kept]);
  return <Picked extends PickedFile | null>(file: Picked): Picked => {
    if (file) kept.push(file);
    // Copying a file from a cloud drive can take so long that the screen has already been closed.
    if (!isMounted.current) discardCopies(kept.splice(0));
    return file;
  };
}

/**
 * Picked files are passports and bank statements. Copies from an earlier run are deleted at the start, and all others
 * at the end of the session.
 */
export function startSweepingPickedFiles(): void {
  tidy(pickers.discardAll);
  onSessionEnd(() => tidy(pickers.discardAll));
}
