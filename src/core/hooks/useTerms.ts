import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { isUnanswered } from '@/core/http/failures';
import { queryClient } from '@/core/http/queryClient';
import { useAction } from './useAction';

const ONE_MINUTE = 60_000;
/** Longer than a minute, so that the button does not wait during each of the regular requests. */
const LONGEST_USE = 90_000;

interface Read {
  isStale: boolean;
  isError: boolean;
  error: unknown;
}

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
      staleTime: ({ state }: { state: { dataUpdatedAt: number } }) =>
        state.dataUpdatedAt < openedAt ? 0 : LONGEST_USE,
      refetchInterval: ONE_MINUTE,
      refetchOnWindowFocus: true,
    },
    /**
     * Whether the button still has to wait for one of the queries, because its data is older than this visit, older
     * than a stay in the background, or outdated by an action. It does not wait for data that the backend refuses,
     * because the request behind the button will tell the reason.
     */
    areAwaited: (...reads: Read[]) =>
      reads.some(({ isStale, isError, error }) => (isError ? isUnanswered(error) : isStale)),
  };
}

/**
 * For a button that opens a sheet with terms: fetches them once more before it calls `open`, because the user agrees
 * to them in the sheet. `path` is the operation from which the screen reads them.
 */
export const useTermsFirst = (path: string, open: () => void) =>
  useAction({
    name: 'useTermsFirst',
    perComponent: true,
    perform: () => queryClient.refetchQueries({ queryKey: [path], type: 'active' }, { throwOnError: true }),
    onward: open,
  });
