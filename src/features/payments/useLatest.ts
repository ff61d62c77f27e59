import { useTerms } from '@/core/hooks';
import type { Read } from '@/ui/kit';

/**
 * `useTerms` for a form that shows which of its queries have failed. `latest` returns a read that has data once the
 * button need not wait for the query, so `FailedReads` offers a retry for it, although older data is on screen.
 */
export function useLatest() {
  const { options, areAwaited } = useTerms();
  const latest = (query: Omit<Read<unknown>, 'data'> & { isStale: boolean }): Read<true> => {
    const { isError, error, refetch } = query;
    return { data: areAwaited(query) ? undefined : true, isError, error, refetch };
  };
  return { options, latest };
}
