import { useIsFocused } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';
import { isUnanswered } from '@/core/http/failures';
import { isOlderThan } from '@/core/http/queryClient';

const ONE_MINUTE = 60_000;

type Read = Pick<UseQueryResult, 'dataUpdatedAt' | 'isError' | 'error' | 'isFetching'>;

/**
 * For a screen on which the user agrees to something, such as a fee, a price or a bank account. Queries with these
 * `options` fetch their data when the screen gets the focus, and every minute while it has it.
 */
export function useTerms() {
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time at which the focus has changed
  const openedAt = useMemo(Date.now, [isFocused]);

  return {
    options: {
      ...(!isFocused && { enabled: false }),
      staleTime: 0,
      refetchInterval: ONE_MINUTE,
      refetchOnWindowFocus: isOlderThan(ONE_MINUTE),
    },
    /**
     * Whether the button still has to wait for one of the queries. It does not wait for data that the backend refuses,
     * because the request behind the button will tell the reason.
     */
    areAwaited: (...reads: Read[]) =>
      reads.some(({ dataUpdatedAt, isError, error, isFetching }) => {
        if (isError) return isUnanswered(error);
        // After a stay in the background, the data is older than it can get in front.
        return dataUpdatedAt < openedAt || (isFetching && Date.now() - dataUpdatedAt > 1.5 * ONE_MINUTE);
      }),
  };
}
