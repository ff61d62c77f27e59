import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { pathsWith } from '@/api/pathsWith';
import { useUserInfo } from '@/core/stores/userInfo';
import { readApi } from './readApi';
import type { ApiError, QueryHookOptions, RequestConfig } from './types';

let refusedPaths: readonly string[] | undefined;

/** Whether the backend refuses an operation to users who have not completed their registration. */
export function getIsDisabledOnPregistration(path: string): boolean {
  refusedPaths ??= pathsWith('refusedToPreRegistered');
  return refusedPaths.includes(path);
}

/**
 * The arguments are not part of the cache key, so callers add everything on which the response depends as `queryKey`.
 */
export function useQueryApi<ResponseData, Data = ResponseData>(
  path: string,
  config?: RequestConfig,
  { query, request, mayBeEmpty }: QueryHookOptions<ResponseData, Data> & { mayBeEmpty?: boolean } = {},
): UseQueryResult<Data, ApiError> {
  const isPreRegistered = useUserInfo((state) => state.user?.preRegistration === true);
  const result = useQuery<ResponseData, ApiError, Data>({
    ...(isPreRegistered && getIsDisabledOnPregistration(path) && { enabled: false }),
    ...query,
    queryKey: [path, ...(query?.queryKey ?? [])],
    queryFn: () => readApi<ResponseData>(path, config, request, mayBeEmpty),
  });
  // React Query re-renders only for the properties that were read. A sheet reads them only when it opens, which is too
  // late, so they are read here.
  void [result.data, result.isError];
  return result;
}
