import { api, type MetaAccount } from '@/api';

/** Returns the first real account on an available trade server for which the permission `may` is set. */
export function useRealAccount(may: 'isDepositAllowed' | 'canTransferFrom'): MetaAccount | undefined {
  const { data: accounts } = api.user.meta.account.useGetAllQuery();
  return accounts?.find((account) => !account.isDemo && account.metaServerEnabled && account[may]);
}
