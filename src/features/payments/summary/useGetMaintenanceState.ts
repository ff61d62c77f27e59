import { useEffect } from 'react';
import { api } from '@/api';
import { dateKit, isPsp } from '@/core/utils';
import type { PaymentMethod, PaymentType } from '../payment';

const CHECK_INTERVAL = 60_000;

/**
 * Whether the method is under maintenance right now. The list of methods may be minutes old. If the request fails,
 * the method counts as available.
 */
export function useGetMaintenanceState(method: PaymentMethod, type: PaymentType) {
  const pspId = isPsp(method) ? method.id : undefined;
  const enabled = pspId !== undefined;
  const { data, isFetchedAfterMount, isFetching, refetch } = api.user.psp.useGetMaintenanceStateQuery(pspId, {
    query: { queryKey: [pspId], staleTime: 0, enabled, refetchOnWindowFocus: 'always' },
  });

  const validUntil = data?.invalidateCheckAt;
  useEffect(() => {
    if (isFetching || !validUntil) return;
    const timer = setInterval(() => dateKit.utc(validUntil).isBefore(dateKit()) && refetch(), CHECK_INTERVAL);
    return () => clearInterval(timer);
  }, [isFetching, validUntil, refetch]);

  return {
    isUnderMaintenance: !!data?.[`${type}s`]?.isMaintenanceMode,
    // Data that an earlier summary fetched does not count.
    isLoading: enabled && !isFetchedAfterMount,
  };
}
