import { getIsConnectionLost, invalidate } from './queryClient';
import { useQueryOnScreen } from './useQueryOnScreen';

const changes = new Map<string, number>();

/** When the user has last changed, or may have changed, the data of an operation. */
export const getChangedAt = (path: string) => changes.get(path) ?? 0;

/** Refetches data that the user has changed, or may have changed. */
export function dataHasChanged(...paths: string[]) {
  for (const path of paths) changes.set(path, Date.now());
  return invalidate(...paths);
}

/**
 * Whether data on screen is older than the user's last change, and cannot be refetched. While the connection is lost,
 * the refetch is not awaited, because it can take a minute to fail.
 */
export const useIsOutdated = (paths: readonly string[]) =>
  !!useQueryOnScreen(
    paths,
    ({ queryKey, state: { data, dataUpdatedAt, status } }) =>
      data !== undefined &&
      dataUpdatedAt < getChangedAt(String(queryKey[0])) &&
      (status === 'error' || getIsConnectionLost()),
  );
