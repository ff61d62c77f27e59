import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { AUTH, encryptedPersistStorage } from '@/core/storage/persistStorage';
import { createSelectors } from './createSelectors';

interface Auth {
  /** Four digits. */
  pin: string | null;
  fxToken: string | null;
  setFxToken(token: string): void;
  setPin(pin: string): void;
  clearPin(): void;
  clearFxToken(): void;
}

let session = 0;

/**
 * Identifies the current session. Being signed out counts as a session too. A logout cancels no requests, so a response
 * can arrive after it, or after the next sign-in. The number tells whether that response may still change the stored
 * token.
 */
export const getSession = () => session;

/**
 * Thrown when a response arrives after its session has ended, because the code that waits for the response would
 * otherwise continue in the next user's session.
 */
export class SessionEndedError extends Error {
  constructor() {
    super('The session has ended');
  }
}

export const useAuth = createSelectors(
  create<Auth>()(
    persist(
      (set, get) => ({
        pin: null,
        fxToken: null,
        setFxToken: (fxToken) => {
          if (!get().fxToken) session += 1;
          set({ fxToken });
        },
        setPin: (pin) => set({ pin }),
        clearPin: () => set({ pin: null }),
        clearFxToken: () => {
          session += 1;
          set({ fxToken: null });
        },
      }),
      { name: AUTH, storage: createJSONStorage(() => encryptedPersistStorage) },
    ),
  ),
);

export const getFxToken = () => useAuth.getState().fxToken;
export const setFxToken = (token: string) => useAuth.getState().setFxToken(token);
export const clearToken = () => useAuth.getState().clearFxToken();
export const clearPin = () => useAuth.getState().clearPin();

/**
 * Calls `listener` whenever the user is signed out, for whatever reason, so that it can remove data of the session.
 */
export const onSessionEnd = (listener: () => void) =>
  useAuth.subscribe((now, before) => {
    if (before.fxToken && !now.fxToken) listener();
  });

export function clearTokenAndPin() {
  clearToken();
  clearPin();
}
