import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryResult,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { readApi } from './readApi';
import type { ApiError, InfiniteQueryHookOptions, PagedResult } from './types';

export function useInfiniteQueryApi<Page extends PagedResult<unknown>>(
  path: string,
  body?: unknown,
  { query, request, itemsPerPage = 10, paginationInBody = false }: InfiniteQueryHookOptions<Page> = {},
): UseInfiniteQueryResult<InfiniteData<Page, number>, ApiError> {
  return useInfiniteQuery<Page, ApiError, InfiniteData<Page, number>, QueryKey, number>({
    ...query,
    queryKey: [path, ...(query?.queryKey ?? [])],
    initialPageParam: 0,
    queryFn: ({ pageParam: skip }) => {
      const page = { skip, take: itemsPerPage };
      return paginationInBody
        ? readApi<Page>(path, { data: { ...(body as object), ...page } })
        : readApi<Page>(path, { ...request, params: page, data: body });
    },
    getNextPageParam: ({ skip, items, count }) => {
      const next = skip + items.length;
      return items.length > 0 && next < count ? next : undefined;
    },
    getPreviousPageParam: ({ skip }) => {
      const previous = skip - itemsPerPage;
      return previous > 0 ? previous : undefined;
    },
  });
}
