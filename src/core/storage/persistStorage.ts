import type { StateStorage } from 'zustand/middleware';
import { encryptedStorage, type KeyValueStore, plainStorage } from '@/platform/storage';

export const AUTH = 'AUTH';
export const GLOBAL_NOTIFICATIONS = 'GLOBAL_NOTIFICATIONS';
export const USER_INFO = 'USER_INFO';
export const ACCOUNTS = 'ACCOUNTS';
export const SETTINGS = 'SETTINGS';
export const CALLS_AUTHENTICATION = 'CALLS_AUTHENTICATION';
export const SENT_CODES = 'SENT_CODES';

/** Synchronous on purpose, so that a store holds its saved state before the first render. */
const adapter = (store: KeyValueStore): StateStorage => ({
  getItem: (key) => store.get(key) ?? null,
  setItem: (key, text) => store.set(key, text),
  removeItem: (key) => store.remove(key),
});

export const persistStorage = adapter(plainStorage);

/** For stores that contain a token or the secret of a code. */
export const encryptedPersistStorage = adapter(encryptedStorage);
