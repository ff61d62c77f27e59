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
 * Names the session that runs now; being signed out is one too. Requests cannot be called back, so an answer
 * may arrive after a logout or a sign-in: by this number it is told from one that still has a say over the
 * stored token.
 */
export const getSession = () => session;

/** Comes in place of an answer that has outlasted its session: what would follow it would be the next person's. */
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

/** However the session ends. What belongs to it goes with it. */
export const onSessionEnd = (listener: () => void) =>
  useAuth.subscribe((now, before) => {
    if (before.fxToken && !now.fxToken) listener();
  });

export function clearTokenAndPin() {
  clearToken();
  clearPin();
}
