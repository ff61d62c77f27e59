import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import { hasNoResponse } from '@/core/http/failures';
import { queryClient } from '@/core/http/queryClient';
import { useQueryOnScreen } from '@/core/http/useQueryOnScreen';
import { useAction } from './useAction';

const ONE_MINUTE = 60_000;
/** Longer than a minute, so that the button does not wait during each of the regular requests. */
const LONGEST_USE = 90_000;

/** The part of a query that a button needs to wait for its data. */
export interface TermsQuery {
  data: unknown;
  isStale: boolean;
  isError: boolean;
  error: unknown;
  refetch: () => unknown;
}

const isAwaited = ({ data, isStale, isError, error }: Omit<TermsQuery, 'refetch'>) =>
  isError ? data === undefined || hasNoResponse(error) : isStale;

/**
 * Whether a button still has to wait for one of the queries, because its data has never loaded, is older than this
 * visit, older than a stay in the background, or outdated by an action. It does not wait for newer data that the backend
 * refuses, because the request behind the button will tell the reason.
 */
export const areAwaited = (...terms: TermsQuery[]) => terms.some(isAwaited);

/**
 * For a screen on which the user agrees to something, such as a fee, a price or a bank account. Queries with these
 * options fetch their data when the screen gets the focus, and every minute while it has it.
 */
export function useTerms() {
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time at which the focus has changed
  const openedAt = useMemo(Date.now, [isFocused]);

  return {
    ...(!isFocused && { enabled: false }),
    staleTime: ({ state }: { state: { dataUpdatedAt: number } }) =>
      // `openedAt` is in the future if the phone's clock has been set back since.
      state.dataUpdatedAt < openedAt && openedAt <= Date.now() ? 0 : LONGEST_USE,
    refetchInterval: ONE_MINUTE,
    refetchOnWindowFocus: true,
  };
}

/**
 * For a sheet in which the user agrees to terms: returns the query for which its button still has to wait, for example
 * after a night with the sheet open. `path` is the operation from which the screen reads the terms.
 */
export function useAwaitedTerms(path?: string): TermsQuery | undefined {
  const awaited = useQueryOnScreen(path ? [path] : [], (query) => {
    const { data, status, error } = query.state;
    return isAwaited({ data, isStale: query.isStale(), isError: status === 'error', error });
  });
  const refetch = () => queryClient.refetchQueries({ queryKey: [path], type: 'active' });
  return awaited && { ...awaited, isStale: true, isError: awaited.status === 'error', refetch };
}

/** The last press on any button with `useTermsFirst`. Only this one opens its sheet, so that two never lie stacked. */
let lastPress: object | undefined;

/** Called when a sheet opens, so that a late response does not open another one above it. */
export const forgetPress = () => {
  lastPress = undefined;
};

/**
 * For a button that opens a sheet with terms: fetches them once more before it calls `open`, because the user agrees
 * to them in the sheet. `path` is the operation from which the screen reads them. `open` already sees the new terms.
 */
export function useTermsFirst(path: string, open: () => void) {
  const latest = useRef(open);
  latest.current = open;
  return useAction({
    name: 'useTermsFirst',
    perComponent: true,
    perform: async () => {
      const press = {};
      lastPress = press;
      await queryClient.refetchQueries({ queryKey: [path], type: 'active' }, { throwOnError: true });
      // The query cache tells the screen about the response in a timer of its own, which comes before this one.
      await new Promise((rendered) => setTimeout(rendered));
      return press;
    },
    onward: (press) => press === lastPress && latest.current(),
  });
}
