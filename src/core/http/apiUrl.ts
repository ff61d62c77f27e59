import { env } from '@/core/env';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';

const TEST_ENV = 'testEnv';

/** Sets another address of the backend for development builds. It applies from the next start of the app. */
export const setTestEnv = (address: string) => GlobalStorageInstance.set(TEST_ENV, address);
export const deleteTestEnv = () => GlobalStorageInstance.delete(TEST_ENV);

export const API_URL = ((env.ENV === 'dev' && GlobalStorageInstance.get(TEST_ENV)) || env.API_URL).replace(
  /\/+$/,
  '',
);

/**
 * Whether a URL leads to our backend and may carry the session token. The host must end where `API_URL` ends, because
 * "https://backend.example.org" also starts with "https://backend.example".
 */
export const isBackendAddress = (address: string) =>
  API_URL !== '' && address.startsWith(API_URL) && /^([/?#]|$)/.test(address.slice(API_URL.length));

/**
 * The request header that holds the session token. A response renews the token in a header with the same name in
 * lower case.
 */
export const FX_TOKEN = 'FX-Token';
