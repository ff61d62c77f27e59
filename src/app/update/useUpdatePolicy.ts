import { useEffect } from 'react';
import { runUpdatePolicy } from './runUpdatePolicy';
import { type UpdateState, useUpdateStore } from './useUpdateStore';

/** Looks for a newer version for as long as the screen stands, and gives what it shows of the search. */
export function useUpdatePolicy<Shown>(select: (state: UpdateState) => Shown): Shown {
  useEffect(() => {
    const screen = new AbortController();
    runUpdatePolicy(screen.signal);
    return () => screen.abort();
  }, []);
  return useUpdateStore(select);
}
