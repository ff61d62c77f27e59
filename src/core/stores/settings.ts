import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistStorage, SETTINGS } from '@/core/storage/persistStorage';
import { createSelectors } from './createSelectors';

/** "system" follows the setting of the device. */
export type ThemeMode = 'light' | 'dark' | 'system';

interface Settings {
  signInWithBiometry: boolean;
  themeMode: ThemeMode;
  setSignInWithBiometry(value: boolean): void;
  setThemeMode(mode: ThemeMode): void;
}

export const useSettings = createSelectors(
  create<Settings>()(
    persist(
      (set) => ({
        signInWithBiometry: false,
        themeMode: 'light',
        setSignInWithBiometry: (signInWithBiometry) => set({ signInWithBiometry }),
        setThemeMode: (themeMode) => set({ themeMode }),
      }),
      { name: SETTINGS, storage: createJSONStorage(() => persistStorage) },
    ),
  ),
);

export const setSignInWithBiometry = (value: boolean) => useSettings.getState().setSignInWithBiometry(value);
export const getThemeMode = () => useSettings.getState().themeMode;
export const setThemeMode = (mode: ThemeMode) => useSettings.getState().setThemeMode(mode);
