import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useUserInfo } from '@/core/stores/userInfo';
import { getIsDisabledOnPregistration } from './getIsDisabledOnPregistration';
import { readApi } from './readApi';
import type { ApiError, QueryHookOptions, RequestConfig } from './types';

/** The arguments are no part of the cache key: what the answer depends on, the caller adds as `queryKey`. */
export function useQueryApi<Answer, Data = Answer>(
  path: string,
  config?: RequestConfig,
  { query, request }: QueryHookOptions<Answer, Data> = {},
): UseQueryResult<Data, ApiError> {
  const isPreRegistered = useUserInfo((state) => state.user?.preRegistration === true);
  return useQuery<Answer, ApiError, Data>({
    ...(isPreRegistered && getIsDisabledOnPregistration(path) && { enabled: false }),
    ...query,
    queryKey: [path, ...(query?.queryKey ?? [])],
    queryFn: () => readApi<Answer>(path, config, request),
  });
}
