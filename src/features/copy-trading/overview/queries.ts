import { keepPreviousData } from '@tanstack/react-query';
import { api, type CtManagerInvestorFilter } from '@/api';
import { useDebounceValue, useTerms } from '@/core/hooks';
import { FILTER_DEBOUNCE_MS } from '../terms';

export const useManagedStrategy = (id: number) =>
  api.user.ct.manager.useGetSingleQuery(id, { query: { queryKey: [id], ...useTerms() } });

/** The first twenty investors that match the filter. A changed filter is sent after `FILTER_DEBOUNCE_MS`. */
export function useInvestors(filter: CtManagerInvestorFilter) {
  const sent = useDebounceValue(filter, FILTER_DEBOUNCE_MS);
  return api.user.ct.manager.investor.useGetRangeQuery(0, 20, sent, {
    query: { queryKey: [sent], staleTime: 0, placeholderData: keepPreviousData },
  });
}
