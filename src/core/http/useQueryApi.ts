import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useUserInfo } from '@/core/stores/userInfo';
import { readApi } from './readApi';
import type { ApiError, QueryHookOptions, RequestConfig } from './types';

const DISABLED = [
  '/api.user.wallet.getAll',
  '/api.user.rights.get',
  '/api.user.meta.account.getAll',
  '/api.user.marketing.marketingmaterial.getAll',
  '/api.user.mail.getRange',
  '/api.user.kyc.getSingle',
  '/api.user.kyc.getSettings',
  '/api.user.notification.global.getAll',
  '/api.user.regulator.getRegulatorLegalLinks',
  '/api.user.hubspot.getStatus',
];

/** What the backend refuses to people who have not completed their registration. */
export const getIsDisabledOnPregistration = (path: string) => DISABLED.includes(path);

/** The arguments are no part of the cache key: what the answer depends on, the caller adds as `queryKey`. */
export function useQueryApi<Answer, Data = Answer>(
  path: string,
  config?: RequestConfig,
  { query, request, mayBeEmpty }: QueryHookOptions<Answer, Data> & { mayBeEmpty?: boolean } = {},
): UseQueryResult<Data, ApiError> {
  const isPreRegistered = useUserInfo((state) => state.user?.preRegistration === true);
  const result = useQuery<Answer, ApiError, Data>({
    ...(isPreRegistered && getIsDisabledOnPregistration(path) && { enabled: false }),
    ...query,
    queryKey: [path, ...(query?.queryKey ?? [])],
    queryFn: () => readApi<Answer>(path, config, request, mayBeEmpty),
  });
  // A query redraws its owner only for members that have been read. A sheet reads them when it opens, too late.
  void [result.data, result.isError];
  return result;
}
