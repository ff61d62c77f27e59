import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { CALLS_AUTHENTICATION, encryptedPersistStorage } from '@/core/storage/persistStorage';
import { createSelectors } from '@/core/stores/createSelectors';

interface CallsAuthentication {
  userId: string | null;
  userName: string | null;
  /** Authenticates the user at the call service. */
  token: string | null;
  signIn(userId: string, userName: string, token: string): void;
  signOut(): void;
}

/** The user's identity at the call service. */
export const useCallsAuthentication = createSelectors(
  create<CallsAuthentication>()(
    persist(
      (set) => ({
        userId: null,
        userName: null,
        token: null,
        signIn: (userId, userName, token) => set({ userId, userName, token }),
        signOut: () => set({ userId: null, userName: null, token: null }),
      }),
      { name: CALLS_AUTHENTICATION, storage: createJSONStorage(() => encryptedPersistStorage) },
    ),
  ),
);

export const { signIn, signOut } = useCallsAuthentication.getState();

export const getUserId = () => useCallsAuthentication.getState().userId;

export interface CallsUser {
  id: string;
  name: string;
  token: string;
}

/**
 * Returns the stored identity, which may still be that of the previous user. `useUserWithToken` returns only the
 * identity of the signed-in user.
 */
export function getUserWithToken(
  { userId, userName, token } = useCallsAuthentication.getState(),
): CallsUser | undefined {
  return userId && token ? { id: userId, name: userName ?? userId, token } : undefined;
}
