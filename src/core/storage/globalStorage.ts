import { useSyncExternalStore } from 'react';
import { encryptedStorage } from '@/platform/storage';

/** The app's encrypted store for texts and JSON records. */
export const GlobalStorageInstance = {
  get: (key: string) => encryptedStorage.get(key),

  set: (key: string, value: string) => encryptedStorage.set(key, value),

  setMap: (key: string, record: object) => encryptedStorage.set(key, JSON.stringify(record)),

  /** Returns the stored record without validating it, or the text itself if it is not JSON. */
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

  /** Returns the key's current value and its setter. The component re-renders when the value changes. */
  useValueListener(key: string) {
    const value = useSyncExternalStore(encryptedStorage.listen, () => encryptedStorage.get(key));
    return [value, (next: string) => encryptedStorage.set(key, next)] as const;
  },
};
