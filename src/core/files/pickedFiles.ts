import { useEffect, useState } from 'react';
import type { MFileRef } from '@/api/records/shared';
import { logError } from '@/core/errors/logError';
import { onSessionEnd } from '@/core/stores/auth';
import { translate } from '@/i18n/translate';
import { files } from '@/platform/files';
import { pickers } from '@/platform/pickers';
import type { PickedFile } from '@/platform/pickers/types';

/** Has the shape of a refusal, so `processError` and a failed action tell the person which file it was. */
export class UnreadableFileError extends Error {
  readonly data: { message: string };

  constructor(name: string) {
    super(translate('common:commonToastsErrors.fileUnreadable', { name }));
    this.data = { message: this.message };
  }
}

/** The file as the backend takes it. One that cannot be read, or is empty, fails: it must not pass for sent. */
export async function toFileRef({ uri, name, type }: Omit<PickedFile, 'size'>): Promise<MFileRef> {
  const data = await files.read(uri).catch(() => '');
  if (!data) throw new UnreadableFileError(name);
  return { data, fileName: name, type };
}

/** A copy that will not go is no reason to stop anything: the next sweep tries again. */
function tidy(remove: () => void) {
  try {
    remove();
  } catch (error) {
    logError({ namespace: 'pickedFiles.discard', errorObject: error });
  }
}

export const discardCopies = (picked: PickedFile[]) => tidy(() => picked.forEach(pickers.discard));

/** Gives `keep`, which passes on what a picker gave and removes its copy when the component goes. */
export function useDiscardOnLeave() {
  const [{ keep, watch }] = useState(() => {
    const kept: PickedFile[] = [];
    let hasLeft = false;
    return {
      keep: <Picked extends PickedFile | null>(file: Picked): Picked => {
        if (file) kept.push(file);
        // Copying a file from a cloud drive can outlast the screen that asked for it.
        if (hasLeft) discardCopies(kept.splice(0));
        return file;
      },
      watch: () => {
        hasLeft = false;
        return () => {
          hasLeft = true;
          discardCopies(kept.splice(0));
        };
      },
    };
  });
  useEffect(watch, [watch]);
  return keep;
}

/** Picked files are passports and bank statements: none is left from an earlier run, and none outlasts a session. */
export function startSweepingPickedFiles(): void {
  tidy(pickers.discardAll);
  onSessionEnd(() => tidy(pickers.discardAll));
}
