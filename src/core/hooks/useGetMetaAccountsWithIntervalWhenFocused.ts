import { api } from '@/api';
import { usePollingWhenFocused } from './usePollingWhenFocused';

export function useGetMetaAccountsWithIntervalWhenFocused(skipRefetch = false, intervalTime = 15_000) {
  const query = api.user.meta.account.useGetAllQuery({ query: { enabled: false } });
  usePollingWhenFocused(query.refetch, skipRefetch, intervalTime);
  return query;
}
