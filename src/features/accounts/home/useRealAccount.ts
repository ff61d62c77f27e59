import { api, type MetaAccount } from '@/api';

/** The first real account on a working server that may take part in what the person wants to do. */
export function useRealAccount(may: 'isDepositAllowed' | 'canTransferFrom'): MetaAccount | undefined {
  const { data: accounts } = api.user.meta.account.useGetAllQuery();
  return accounts?.find((account) => !account.isDemo && account.metaServerEnabled && account[may]);
}
