import { useSyncExternalStore } from 'react';
import { encryptedStorage } from '@/platform/storage';

/** The app's one encrypted store: texts and whole records, by key. */
export const GlobalStorageInstance = {
  get: (key: string) => encryptedStorage.get(key),

  set: (key: string, value: string) => encryptedStorage.set(key, value),

  setMap: (key: string, record: object) => encryptedStorage.set(key, JSON.stringify(record)),

  /** What was stored is for the caller to examine; a text that is no record comes back as it is. */
  getMap(key: string): unknown {
    const text = encryptedStorage.get(key);
    if (text === undefined) return null;
    try {
      return JSON.parse(text);
    } catch {
      return text;
    }
  },

  delete: (key: string) => encryptedStorage.remove(key),

  deletePartial: (keys: string[]) => keys.forEach(encryptedStorage.remove),

  clearAll: () => encryptedStorage.clear(),

  /** The key's current value and its setter; the component is drawn again when the value changes. */
  useValueListener(key: string) {
    const value = useSyncExternalStore(encryptedStorage.listen, () => encryptedStorage.get(key));
    return [value, (next: string) => encryptedStorage.set(key, next)] as const;
  },
};
