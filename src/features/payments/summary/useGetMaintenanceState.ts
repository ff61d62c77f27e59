import { useEffect } from 'react';
import { api } from '@/api';
import { useAppStateChange } from '@/core/hooks';
import { dateKit, isPsp } from '@/core/utils';
import type { PaymentType } from '../providers/strategies';
import type { PaymentMethod } from '../requests';

const CHECK_INTERVAL = 60_000;

/** Whether the method rests right now; the list's word on it may be minutes old. No answer counts as no. */
export function useGetMaintenanceState(method: PaymentMethod, type: PaymentType) {
  const pspId = isPsp(method) ? method.id : undefined;
  const enabled = pspId !== undefined;
  const { data, isFetchedAfterMount, isFetching, refetch } = api.user.psp.useGetMaintenanceStateQuery(pspId, {
    query: { queryKey: [pspId], staleTime: 0, enabled },
  });

  useAppStateChange({ onAppBecomeActive: () => enabled && refetch() });

  const validUntil = data?.invalidateCheckAt;
  useEffect(() => {
    if (isFetching || !validUntil) return;
    const timer = setInterval(() => dateKit.utc(validUntil).isBefore(dateKit()) && refetch(), CHECK_INTERVAL);
    return () => clearInterval(timer);
  }, [isFetching, validUntil, refetch]);

  return {
    isUnderMaintenance: !!data?.[`${type}s`]?.isMaintenanceMode,
    // The answer that an earlier summary got does not count.
    isLoading: enabled && !isFetchedAfterMount,
  };
}
