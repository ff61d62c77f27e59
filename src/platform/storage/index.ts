import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './types';

export type { KeyValueStore } from './types';

const ENCRYPTED = 'encrypted';
const KEY_NAME = 'storage-key';
const KEY_LENGTH = 32;
const KEY_LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** How often the secure store is tried. On some phones it fails now and then, and works right afterwards. */
const ATTEMPTS = 5;

/** On some phones the secure store always fails or loses its contents. The app must start there too. */
function secureStore<Result>(use: () => Result): Result | undefined {
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    try {
      return use();
    } catch {}
  }
  return undefined;
}

/** The key is created once on this phone, and stored only in its secure store. */
function encryptionKey(): string {
  const stored = secureStore(() => SecureStore.getItem(KEY_NAME));
  if (stored) return stored;
  // The old data cannot be decrypted without the lost key, so the user has to sign in again.
  deleteMMKV(ENCRYPTED);
  const key = Array.from(getRandomBytes(KEY_LENGTH), (byte) =>
    KEY_LETTERS.charAt(byte % KEY_LETTERS.length),
  ).join('');
  secureStore(() => SecureStore.setItem(KEY_NAME, key));
  return key;
}

const over = (mmkv: MMKV): KeyValueStore => {
  /** Values that do not fit on a full phone. They last until the app ends. */
  const unsaved = new Map<string, string>();

  const save = (key: string, value: string) => {
    try {
      mmkv.set(key, value);
      return unsaved.delete(key);
    } catch {
      return false;
    }
  };

  const set = (key: string, value: string) => {
    unsaved.set(key, value);
    if (save(key, value)) return true;
    erase(key);
    mmkv.trim();
    return save(key, value);
  };

  /**
   * react-native-mmkv 4.3 also keeps all former values in its file, and cannot enlarge the file on a full phone. Even a
   * removal takes some room there. Without it, an old value, such as a session token, would return at the next start.
   */
  const erase = (key: string) => {
    const isErased = () => mmkv.remove(key) || !mmkv.contains(key);
    if (isErased()) return;
    mmkv.trim();
    if (isErased()) return;
    // `trim` leaves former values in a file that has the smallest size.
    const others = mmkv.getAllKeys().filter((other) => other !== key);
    const values = others.map((other) => [other, mmkv.getString(other) ?? ''] as const);
    mmkv.clearAll();
    for (const [other, value] of values) set(other, value);
  };

  return {
    get: (key) => unsaved.get(key) ?? mmkv.getString(key),
    set,
    remove: (key) => {
      unsaved.delete(key);
      erase(key);
    },
    clear: () => {
      unsaved.clear();
      mmkv.clearAll();
    },
    listen: (onChange) => {
      const listener = mmkv.addOnValueChangedListener(onChange);
      return () => listener.remove();
    },
  };
};

export const plainStorage: KeyValueStore = over(createMMKV({ id: 'plain' }));

export const encryptedStorage: KeyValueStore = over(
  createMMKV({ id: ENCRYPTED, encryptionKey: encryptionKey(), encryptionType: 'AES-256' }),
);
