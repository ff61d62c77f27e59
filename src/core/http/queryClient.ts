import { focusManager, type Query, QueryClient } from '@tanstack/react-query';
import { appState } from '@/platform/app-state';
import { isConnectionFailure, isUnanswered } from './failures';

focusManager.setEventListener((setFocused) =>
  appState.listen((state) => {
    setFocused(state === 'active');
    if (state === 'active') askAgain();
  }),
);

const TEN_MINUTES = 600_000;
const REPEATS = 2;
const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 60_000;

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: TEN_MINUTES,
      refetchOnWindowFocus: false,
      networkMode: 'always',
      retry: (failures, error) => failures < REPEATS && isConnectionFailure(error),
    },
    // Without a connection a payment fails at once and is not queued for later.
    mutations: { networkMode: 'always' },
  },
});

/** Marks the responses of these operations as outdated. Queries of mounted screens are refetched at once. */
export const invalidate = (...paths: string[]) =>
  Promise.all(paths.map((path) => queryClient.invalidateQueries({ queryKey: [path] })));

const retries = new Set<() => void>();

/**
 * For lists that keep their rows outside of the query cache. `retry` is called whenever failed queries are retried.
 */
export function onAskingAgain(retry: () => void) {
  retries.add(retry);
  return () => void retries.delete(retry);
}

/**
 * Retries a failed query if a mounted screen uses it and the backend itself has not responded. The failed fetch is
 * repeated unchanged, because in a list it may have been for the next page. A refusal is not retried.
 */
function repeat(query: Query) {
  const { status, error, fetchStatus, fetchMeta } = query.state;
  if (status !== 'error' || !isUnanswered(error) || fetchStatus !== 'idle' || !query.isActive()) return;
  query.fetch(undefined, { meta: fetchMeta ?? undefined }).catch(() => {});
}

/** Retries everything that the mounted screens lack because of a lost connection. */
export function askAgain() {
  queryClient.getQueryCache().getAll().forEach(repeat);
  for (const retry of retries) retry();
}

interface Failure {
  error: Error;
  since: number;
  nextTry: ReturnType<typeof setTimeout>;
}
const failures = new WeakMap<Query, Failure>();

queryClient.getQueryCache().subscribe((event) => {
  const { query } = event;
  const failure = failures.get(query);
  // A newly opened screen starts with the shortest pause again.
  if (event.type === 'observerAdded') failures.delete(query);
  if (event.type !== 'updated') return;

  const { action } = event;
  if (action.type === 'success') failures.delete(query);
  if (action.type === 'error') {
    clearTimeout(failure?.nextTry);
    const { since } = failure ?? { since: Date.now() };
    // The pause grows with the time since the first failure.
    const pause = Math.min(Math.max(Date.now() - since, FIRST_PAUSE), LONGEST_PAUSE);
    const nextTry = setTimeout(() => focusManager.isFocused() && repeat(query), pause);
    failures.set(query, { error: action.error, since, nextTry });
  }
  // @tanstack/react-query 5.108 sets a failed query back to pending when it is refetched. The error state is
  // restored, because otherwise a spinner would replace the "Retry" button or the form at every retry.
  if (action.type === 'fetch' && failure && query.state.status === 'pending') {
    query.setState({ status: 'error', error: failure.error });
  }
});

let isConnectionLost = false;
export const connectionFailed = () => {
  isConnectionLost = true;
};
/** Called for every response of the backend. The first one after a lost connection retries what has failed. */
export function connectionWorks() {
  if (!isConnectionLost) return;
  isConnectionLost = false;
  askAgain();
}
