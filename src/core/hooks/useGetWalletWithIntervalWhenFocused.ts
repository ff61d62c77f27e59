import { api } from '@/api';
import { usePollingWhenFocused } from './usePollingWhenFocused';

export function useGetWalletWithIntervalWhenFocused(skipRefetch = false, intervalTime = 15_000) {
  const query = api.user.wallet.useGetAllQuery({ query: { enabled: false } });
  usePollingWhenFocused(query.refetch, skipRefetch, intervalTime);
  return query;
}
