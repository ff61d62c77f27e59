import { useCallback } from 'react';
import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { usePollingWhenFocused } from './usePollingWhenFocused';

const LIVE_FIGURES = [api.user.meta.account.getInvestorMetaAccountsInfoUrl];

export function useGetMetaAccountsWithIntervalWhenFocused(skipRefetch = false, intervalTime = 15_000) {
  const query = api.user.meta.account.useGetAllQuery({ query: { enabled: false } });
  const { refetch } = query;

  const askForAll = useCallback(
    async (options: { cancelRefetch: boolean }) => {
      const { data: accounts } = await refetch(options);
      // Where they are shown, live figures stand in place of the list's: they must not be the older ones.
      if (accounts?.some(({ isInvestor }) => isInvestor)) {
        queryClient.invalidateQueries({ queryKey: LIVE_FIGURES }, options);
      }
    },
    [refetch],
  );
  usePollingWhenFocused(askForAll, skipRefetch, intervalTime);
  return query;
}
