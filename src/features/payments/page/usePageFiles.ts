import { useRef } from 'react';
import { saveBase64File } from '@/core/utils';
import { buildBlobDownloadScript } from './pageScripts';

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

function parse(message: string) {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

/** Saves the files that a provider's page offers. `run` runs a script in the page. */
export function usePageFiles(run: (script: string) => void, onTaken: () => void) {
  const beingSaved = useRef(new Set<string>());

  /** Skips duplicates, because a file is often reported twice: when it is created and when its link is pressed. */
  async function save(file: { data: string; mimeType?: string; fileName?: string }) {
    onTaken();
    if (beingSaved.current.has(file.data)) return;
    beingSaved.current.add(file.data);
    await saveBase64File(file);
    setTimeout(() => beingSaved.current.delete(file.data));
  }

  /** Saves the file if the address is that of a file inside the page. Returns whether it is one. */
  function take(address: string): boolean {
    if (address.startsWith('data:')) {
      const [, mimeType, data] = /^data:(.*?);base64,(.+)$/s.exec(address) ?? [];
      if (data) save({ data, mimeType });
    } else if (address.startsWith('blob:')) {
      // Delayed, because the web view is still waiting for the decision about this address.
      setTimeout(() => run(buildBlobDownloadScript(address)));
    } else return false;
    onTaken();
    return true;
  }

  /**
   * Returns `true` if the message only contained the address of a file in the page. Such a message is not passed on
   * to the provider's handler.
   */
  function onMessage(message: string): boolean {
    const { type, payload } = parse(message);
    if (type === 'SAVE_FILE_URL') return take(textOrNothing(payload) ?? textOrNothing(payload?.url) ?? '');
    if (type !== 'SAVE_FILE' || typeof payload?.data !== 'string') return false;
    const address = textOrNothing(payload.downloadUrl);
    save({
      data: payload.data,
      mimeType: textOrNothing(payload.mimeType),
      fileName: textOrNothing(payload.fileName) ?? (address?.startsWith('blob:') ? undefined : address),
    });
    return false;
  }

  return { take, onMessage };
}
