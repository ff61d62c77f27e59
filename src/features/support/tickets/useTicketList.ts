import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { api, type TicketRangeFilter } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { DATE_VALUES } from '@/ui/constants';
import { usePaging } from '@/ui/kit';

export const TAKE_VALUES = [10, 20, 30] as const;

/** Returns one page of the user's tickets, with the filter and the pagination. */
export function useTicketList() {
  const [chosen, setChosen] = useState<TicketRangeFilter>({ search: '' });
  const paging = usePaging(TAKE_VALUES);
  const { page, setPage, skip, take } = paging;

  // Read on every render, so that a list that stays open past midnight includes the new day.
  const { from, to } = DATE_VALUES.all_period;
  const filter = { from: from.toISOString(), to: to.toISOString(), ...chosen };
  const queryKey = [skip, take, filter];
  // The previous response only keeps the pagination in place. Its tickets are not shown.
  const query = api.user.ticket.useGetRangeQuery(skip, take, filter, {
    query: { queryKey, placeholderData: keepPreviousData },
  });
  const answer = query.isPlaceholderData ? undefined : query.data;

  const isPastTheEnd = page > 0 && answer !== undefined && !answer.items?.length;
  const startOver = useEffectEvent(() => {
    queryClient.removeQueries({ queryKey: [api.user.ticket.getRangeUrl, ...queryKey], exact: true });
    setPage(0);
  });
  useEffect(() => {
    if (isPastTheEnd) startOver();
  }, [isPastTheEnd]);

  return {
    tickets: { data: answer && (answer.items ?? []), isError: query.isError, refetch: query.refetch },
    isRefreshing: answer !== undefined && query.isFetching && !query.isError,
    /** As far as is known, the user has no tickets at all, so there is nothing to filter. */
    isFirstUse: page === 0 && !answer?.count && chosen.search === '' && !chosen.status && !chosen.from,
    filter,
    changeFilter: (change: Partial<TicketRangeFilter>) => {
      setChosen((before) => ({ ...before, ...change }));
      setPage(0);
    },
    pager: { ...paging, pages: Math.max(Math.ceil((query.data?.count ?? 0) / take), 1) },
  };
}
