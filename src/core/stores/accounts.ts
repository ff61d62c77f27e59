import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import type { MetaAccount } from '@/api';
import { ACCOUNTS, persistStorage } from '@/core/storage/persistStorage';
import { createSelectors } from './createSelectors';

interface Accounts {
  accounts: MetaAccount[];
  setAccounts(accounts: MetaAccount[]): void;
  clearAccounts(): void;
}

/** Nothing fills this store yet, and no screen reads it: screens show the accounts in the query cache. */
export const useAccountsStore = createSelectors(
  create<Accounts>()(
    persist(
      (set) => ({
        accounts: [],
        setAccounts: (accounts) => set({ accounts }),
        clearAccounts: () => set({ accounts: [] }),
      }),
      { name: ACCOUNTS, storage: createJSONStorage(() => persistStorage) },
    ),
  ),
);

export const setAccounts = (accounts: MetaAccount[]) => useAccountsStore.getState().setAccounts(accounts);
export const clearAccounts = () => useAccountsStore.getState().clearAccounts();
