import { env } from '@/core/env';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';

const TEST_ENV = 'testEnv';

/** Takes effect at the next start, and in development builds only. */
export const setTestEnv = (address: string) => GlobalStorageInstance.set(TEST_ENV, address);
export const deleteTestEnv = () => GlobalStorageInstance.delete(TEST_ENV);

export const API_URL = ((env.ENV === 'dev' && GlobalStorageInstance.get(TEST_ENV)) || env.API_URL).replace(
  /\/+$/,
  '',
);

/**
 * Whether an address leads to our backend and may carry the session token. The host must end where the base
 * ends: "https://backend.example" also begins "https://backend.example.org".
 */
export const isBackendAddress = (address: string) =>
  API_URL !== '' && address.startsWith(API_URL) && /^([/?#]|$)/.test(address.slice(API_URL.length));

/** Carries the session token, and under its lower-case name the token that renews it. */
export const FX_TOKEN = 'FX-Token';
