import { useEffect } from 'react';
import { runUpdatePolicy } from './runUpdatePolicy';
import { type UpdateState, useUpdateStore } from './useUpdateStore';

/** Looks for a newer version while the component is mounted, and returns the selected part of the search's state. */
export function useUpdatePolicy<Shown>(select: (state: UpdateState) => Shown): Shown {
  useEffect(() => {
    const screen = new AbortController();
    runUpdatePolicy(screen.signal);
    return () => screen.abort();
  }, []);
  return useUpdateStore(select);
}
