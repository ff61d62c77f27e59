import { useDebounceValue } from '@/core/hooks/useDebounce';
import { getIsConnectionLost, invalidate } from './queryClient';
import { useQueryOnScreen } from './useQueryOnScreen';

const ONE_SECOND = 1000;

const changes = new Map<string, number>();

/** When the user has last changed, or may have changed, the data of an operation. */
export const getChangedAt = (path: string) => changes.get(path) ?? 0;

/** Refetches data that the user has changed, or may have changed. */
export function dataHasChanged(...paths: string[]) {
  for (const path of paths) changes.set(path, Date.now());
  return invalidate(...paths);
}

/**
 * Returns the state of a query whose data on screen is older than the user's last change, and cannot be refetched.
 * While the connection is lost, it does not wait for the refetch to fail, which can take a minute.
 */
export function useOutdatedQuery(paths: readonly string[]) {
  const outdated = useQueryOnScreen(
    paths,
    ({ queryKey, state: { data, dataUpdatedAt, status } }) =>
      data !== undefined &&
      dataUpdatedAt < getChangedAt(String(queryKey[0])) &&
      (status === 'error' || getIsConnectionLost()),
  );
  // If only one response was lost, the refetch succeeds at once. A notice for an instant would move what lies below.
  const isLasting = useDebounceValue(!!outdated, ONE_SECOND);
  return isLasting ? outdated : undefined;
}
