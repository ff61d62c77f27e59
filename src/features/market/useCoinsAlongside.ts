import { useEffect } from 'react';
import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';

interface Refetched {
  isFetching: boolean;
  isFetchingNextPage?: boolean;
}

/** Refetches the balance of coins whenever `query` is refetched, so that both show the same state. */
export function useCoinsAlongside({ isFetching, isFetchingNextPage }: Refetched) {
  const isRefetching = isFetching && !isFetchingNextPage;
  useEffect(() => {
    if (!isRefetching) return;
    // On a slow connection, each refetch of `query` would otherwise cancel the request for the balance.
    queryClient.invalidateQueries({ queryKey: [api.user.lp.getPointsUrl] }, { cancelRefetch: false });
  }, [isRefetching]);
}
