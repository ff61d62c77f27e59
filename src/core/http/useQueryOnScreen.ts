import { notifyManager, type Query } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { queryClient } from './queryClient';

const cache = queryClient.getQueryCache();
const listen = (onChange: () => void) => cache.subscribe(notifyManager.batchCalls(onChange));

/** Returns the state of the first active query of these operations for which `test` returns true. */
export const useQueryOnScreen = (paths: readonly string[], test: (query: Query) => boolean) =>
  useSyncExternalStore(
    listen,
    () =>
      cache
        .getAll()
        .find((query) => paths.includes(String(query.queryKey[0])) && query.isActive() && test(query))?.state,
  );
