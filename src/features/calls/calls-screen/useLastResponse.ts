import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { logError } from '@/core/utils';

/**
 * Returns the data for the latest `queryKey`. While it is loading, and if loading fails, the previous data is
 * returned instead. No data is kept after the tab is unmounted.
 */
export function useLastResponse<Result>(namespace: string, queryKey: QueryKey, load: () => Promise<Result>) {
  const { data, isError, error, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: () =>
      load().catch((errorObject) => {
        logError({ namespace, errorObject });
        throw errorObject;
      }),
    staleTime: 0,
    gcTime: 0,
  });
  const [last, setLast] = useState(data);
  if (data !== undefined && data !== last) setLast(data);
  return { data: data ?? last, isError, error, isFetching, isBehind: data === undefined, refetch };
}
