import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import type { UserInfo } from '@/api';
import { persistStorage, USER_INFO } from '@/core/storage/persistStorage';
import { createSelectors } from './createSelectors';

interface UserInfoState {
  user: UserInfo | null;
  /** Accepts the response of a sign-in. Its token is left out here, because it belongs in the auth store. */
  setUser(user: UserInfo & { token?: string }): void;
  clearUser(): void;
}

export const useUserInfo = createSelectors(
  create<UserInfoState>()(
    persist(
      (set) => ({
        user: null,
        setUser: ({ token: _, ...user }) => set({ user }),
        clearUser: () => set({ user: null }),
      }),
      { name: USER_INFO, storage: createJSONStorage(() => persistStorage) },
    ),
  ),
);

export const getUser = () => useUserInfo.getState().user;
export const setUser: UserInfoState['setUser'] = (user) => useUserInfo.getState().setUser(user);
export const clearUserInfo = () => useUserInfo.getState().clearUser();
