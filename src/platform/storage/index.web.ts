import { extendDevice } from '../virtualDevice';
import type { KeyValueStore } from './types';

export type { KeyValueStore } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The value under this key in whichever storage has it, parsed if it is JSON. */
    stored(key: string): unknown;
  }
}

const over = (storage: Storage, prefix: string): KeyValueStore => {
  const listeners = new Set<(key: string) => void>();
  const changed = (key: string) => {
    for (const listener of listeners) listener(key);
  };
  const keys = () =>
    Object.keys(storage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  const remove = (key: string) => {
    storage.removeItem(prefix + key);
    changed(key);
  };
  return {
    get: (key) => storage.getItem(prefix + key) ?? undefined,
    set: (key, value) => {
      storage.setItem(prefix + key, value);
      changed(key);
      return true;
    },
    remove,
    clear: () => keys().forEach(remove),
    listen: (onChange) => {
      listeners.add(onChange);
      return () => listeners.delete(onChange);
    },
  };
};

export const plainStorage: KeyValueStore = over(localStorage, 'plain:');

/** Uses the tab's session storage: a restart of the app keeps the data, closing the tab deletes it. */
export const encryptedStorage: KeyValueStore = over(sessionStorage, 'encrypted:');

extendDevice({
  stored(key) {
    const text = encryptedStorage.get(key) ?? plainStorage.get(key);
    if (text === undefined) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return text;
    }
  },
});
