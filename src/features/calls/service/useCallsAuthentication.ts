import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { CALLS_AUTHENTICATION, encryptedPersistStorage } from '@/core/storage/persistStorage';
import { createSelectors } from '@/core/stores/createSelectors';

interface CallsAuthentication {
  userId: string | null;
  userName: string | null;
  /** Opens the video-call service to this user. */
  token: string | null;
  signIn(userId: string, userName: string, token: string): void;
  signOut(): void;
}

/** Who the person is at the video-call service. */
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

/** Whoever is stored, which may still be the person before: `useUserWithToken` gives only the one signed in. */
export function getUserWithToken(
  { userId, userName, token } = useCallsAuthentication.getState(),
): CallsUser | undefined {
  return userId && token ? { id: userId, name: userName ?? userId, token } : undefined;
}
