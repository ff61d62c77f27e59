import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import type { UserInfo } from '@/api';
import { persistStorage, USER_INFO } from '@/core/storage/persistStorage';
import { createSelectors } from './createSelectors';

interface NewPhone {
  phone: string;
  countryId: number;
}

interface SavedName {
  name: string;
  /** The name that the backend returned before. */
  replaced?: string;
}

interface UserInfoState {
  user: UserInfo | null;
  /**
   * The number that the user wants to confirm instead of the recorded one. It is stored, because Android may end the app
   * while the user reads the text message with the code. It is forgotten when the record changes.
   */
  newPhone?: NewPhone;
  /**
   * The name that the user has saved. The backend may return the replaced name or none until it has confirmed the new one,
   * also after a restart of the app.
   */
  savedName?: SavedName;
  /** Accepts the response of a sign-in. Its token is left out here, because it belongs in the auth store. */
  setUser(user: UserInfo & { token?: string }): void;
  clearUser(): void;
}

export const useUserInfo = createSelectors(
  create<UserInfoState>()(
    persist(
      (set) => ({
        user: null,
        setUser: ({ token: _, ...user }) =>
          set((before) => ({
            user,
            newPhone:
              before.user?.id === user.id && before.user?.phone === user.phone ? before.newPhone : undefined,
            savedName: before.user?.id === user.id ? before.savedName : undefined,
          })),
        clearUser: () => set({ user: null, newPhone: undefined, savedName: undefined }),
      }),
      { name: USER_INFO, storage: createJSONStorage(() => persistStorage) },
    ),
  ),
);

export const getUser = () => useUserInfo.getState().user;
export const setUser: UserInfoState['setUser'] = (user) => useUserInfo.getState().setUser(user);
export const setNewPhone = (newPhone?: NewPhone) => useUserInfo.setState({ newPhone });
export const setSavedName = (savedName?: SavedName) => useUserInfo.setState({ savedName });
export const clearUserInfo = () => useUserInfo.getState().clearUser();
