import { useEffect } from 'react';
import { api } from '@/api';
import { invalidate } from '@/core/http/queryClient';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';

/** Refetches the balance of coins whenever a list is refetched, so that both show the same state. */
export function useCoinsAlongside<Page>({ isFetching, isFetchingNextPage }: PagesQuery<Page>) {
  const isRefetching = isFetching && !isFetchingNextPage;
  useEffect(() => {
    if (isRefetching) invalidate(api.user.lp.getPointsUrl);
  }, [isRefetching]);
}
