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

const over = (mmkv: MMKV): KeyValueStore => ({
  get: (key) => mmkv.getString(key),
  set: (key, value) => mmkv.set(key, value),
  remove: (key) => {
    mmkv.remove(key);
  },
  clear: () => mmkv.clearAll(),
  listen: (onChange) => {
    const listener = mmkv.addOnValueChangedListener(onChange);
    return () => listener.remove();
  },
});

export const plainStorage: KeyValueStore = over(createMMKV({ id: 'plain' }));

export const encryptedStorage: KeyValueStore = over(
  createMMKV({ id: ENCRYPTED, encryptionKey: encryptionKey(), encryptionType: 'AES-256' }),
);
