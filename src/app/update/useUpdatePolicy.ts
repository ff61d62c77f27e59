import { useEffect } from 'react';
import { runUpdatePolicy } from './runUpdatePolicy';
import { type UpdateState, useUpdateStore } from './useUpdateStore';

/**
 * Looks for a newer version while the component is mounted, and returns the selected part of the search's state. See
 * `runUpdatePolicy` for `isBroken`.
 */
export function useUpdatePolicy<Shown>(select: (state: UpdateState) => Shown, isBroken = false): Shown {
  useEffect(() => {
    const screen = new AbortController();
    runUpdatePolicy(screen.signal, isBroken);
    return () => screen.abort();
  }, [isBroken]);
  return useUpdateStore(select);
}
