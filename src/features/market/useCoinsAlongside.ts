import { useEffect } from 'react';
import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';

/** Refetches the balance of coins whenever a list is refetched, so that both show the same state. */
export function useCoinsAlongside<Page>({ isFetching, isFetchingNextPage }: PagesQuery<Page>) {
  const isRefetching = isFetching && !isFetchingNextPage;
  useEffect(() => {
    if (!isRefetching) return;
    // On a slow connection, each refetch of the list would otherwise cancel the request for the balance.
    queryClient.invalidateQueries({ queryKey: [api.user.lp.getPointsUrl] }, { cancelRefetch: false });
  }, [isRefetching]);
}
