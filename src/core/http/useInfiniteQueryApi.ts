import {
  hashKey,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryResult,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import { queryClient, retryFailedQueries } from './queryClient';
import { emptyResponse, readApi } from './readApi';
import type { ApiError, InfiniteQueryHookOptions, PagedResult } from './types';

/** Removes all pages except the first from the cache. Otherwise the next refetch would load every cached page again. */
function keepFirstPage(queryHash: string) {
  const cached = queryClient.getQueryCache().get<unknown, ApiError, InfiniteData<unknown>>(queryHash);
  const data = cached?.state.data;
  if (!data || data.pages.length < 2) return;
  cached.setState({ data: { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) } });
}

export type PagesQuery<Page> = UseInfiniteQueryResult<InfiniteData<Page, number>, ApiError> & {
  /**
   * Refetches the first page only, for a pull to refresh. `refetch` would load all pages again, one after the other.
   * If that fails, the loaded pages stay, and the promise resolves to the error.
   */
  restart(): Promise<unknown>;
};

export function useInfiniteQueryApi<Page extends PagedResult<unknown>>(
  path: string,
  body?: unknown,
  { query, request, itemsPerPage = 10, paginationInBody = false }: InfiniteQueryHookOptions<Page> = {},
): PagesQuery<Page> {
  const queryKey = [path, ...(query?.queryKey ?? [])];
  const queryHash = hashKey(queryKey);
  useLayoutEffect(() => keepFirstPage(queryHash), [queryHash]);

  const pages = useInfiniteQuery<Page, ApiError, InfiniteData<Page, number>, QueryKey, number>({
    ...query,
    queryKey,
    initialPageParam: 0,
    queryFn: async ({ pageParam: skip }) => {
      const page = { skip, take: itemsPerPage };
      const response = await (paginationInBody
        ? readApi<Page>(path, { data: { ...(body as object), ...page } })
        : readApi<Page>(path, { ...request, params: page, data: body }));
      if (!Array.isArray(response.items)) throw emptyResponse(path);
      return response;
    },
    getNextPageParam: ({ items, count }, loaded) => {
      // Not the end of the last page, because loaded rows may have been deleted since.
      const next = loaded.reduce((rows, page) => rows + page.items.length, 0);
      return items.length > 0 && next < count ? next : undefined;
    },
  });
  const restart = async () => {
    retryFailedQueries();
    const cached = queryClient.getQueryCache().get(queryHash);
    const onlyFirstPage = { ...cached?.options, pages: 1 };
    await cached?.fetch(onlyFirstPage, { cancelRefetch: true }).catch(() => {});
    return cached?.state.error;
  };
  // React Query re-renders only for the properties that were read. Spreading the result would read them all.
  return Object.assign(pages, { restart });
}
