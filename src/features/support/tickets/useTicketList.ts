import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { api, type DbTicketStatusEnumOptions } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { usePaging } from '@/ui/kit';
import { type PeriodName, usePeriodDates } from '@/ui/sheets';

export const TAKE_VALUES = [10, 20, 30] as const;

export interface TicketFilter {
  search: string;
  /** Missing to match every status. */
  status?: DbTicketStatusEnumOptions;
  period: PeriodName;
}

/** Returns one page of the user's tickets, with the filter and the pagination. */
export function useTicketList() {
  const [filter, setFilter] = useState<TicketFilter>({ search: '', period: 'all_period' });
  const paging = usePaging(TAKE_VALUES);
  const { page, setPage, skip, take } = paging;

  const { search, status, period } = filter;
  const request = { search, status, ...usePeriodDates(period) };
  const queryKey = [skip, take, request];
  // The previous response only keeps the pagination in place. Its tickets are not shown.
  const query = api.user.ticket.useGetRangeQuery(skip, take, request, {
    query: { queryKey, placeholderData: keepPreviousData },
  });
  const response = query.isPlaceholderData ? undefined : query.data;

  const isPastTheEnd = page > 0 && response !== undefined && !response.items?.length;
  const startOver = useEffectEvent(() => {
    queryClient.removeQueries({ queryKey: [api.user.ticket.getRangeUrl, ...queryKey], exact: true });
    setPage(0);
  });
  useEffect(() => {
    if (isPastTheEnd) startOver();
  }, [isPastTheEnd]);

  return {
    tickets: {
      data: response && (response.items ?? []),
      isError: query.isError,
      error: query.error,
      refetch: query.refetch,
    },
    isRefreshing: response !== undefined && query.isFetching && !query.isError,
    /** As far as is known, the user has no tickets at all, so there is nothing to filter. */
    isFirstUse: page === 0 && !response?.count && search === '' && !status && period === 'all_period',
    filter,
    changeFilter: (change: Partial<TicketFilter>) => {
      setFilter((before) => ({ ...before, ...change }));
      setPage(0);
    },
    pager: { ...paging, pages: Math.max(Math.ceil((query.data?.count ?? 0) / take), 1) },
  };
}
