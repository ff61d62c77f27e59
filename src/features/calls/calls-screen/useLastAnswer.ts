import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { logError } from '@/core/utils';

/** The answer for the latest key. Until it has come, and when it fails, the one before stays; none outlives its tab. */
export function useLastAnswer<Answer>(namespace: string, queryKey: QueryKey, load: () => Promise<Answer>) {
  const { data, isError, isFetching, refetch } = useQuery({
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
  return { data: data ?? last, isError, isFetching, isBehind: data === undefined, refetch };
}
