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
    // A payment pressed without a connection fails at once and is not kept for later.
    mutations: { networkMode: 'always' },
  },
});

/** What these operations have answered is out of date: it is asked for anew, at once where it is shown. */
export const invalidate = (...paths: string[]) =>
  Promise.all(paths.map((path) => queryClient.invalidateQueries({ queryKey: [path] })));

const retries = new Set<() => void>();

/** For a list that keeps its rows outside the cache: `retry` is called whenever failed reads are asked again. */
export function onAskingAgain(retry: () => void) {
  retries.add(retry);
  return () => void retries.delete(retry);
}

/**
 * Asks once more for what the backend has not answered itself, if a screen needs it. What failed is repeated as it
 * was: for a list it may be the next page. A refusal is left alone.
 */
function repeat(query: Query) {
  const { status, error, fetchStatus, fetchMeta } = query.state;
  if (status !== 'error' || !isUnanswered(error) || fetchStatus !== 'idle' || !query.isActive()) return;
  query.fetch(undefined, { meta: fetchMeta ?? undefined }).catch(() => {});
}

/** Asks anew for all that a lost connection has kept from the screens that are open. */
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
  // Who opens a screen waits anew.
  if (event.type === 'observerAdded') failures.delete(query);
  if (event.type !== 'updated') return;

  const { action } = event;
  if (action.type === 'success') failures.delete(query);
  if (action.type === 'error') {
    clearTimeout(failure?.nextTry);
    const { since } = failure ?? { since: Date.now() };
    // The longer it has lasted, the longer it may last.
    const pause = Math.min(Math.max(Date.now() - since, FIRST_PAUSE), LONGEST_PAUSE);
    const nextTry = setTimeout(() => focusManager.isFocused() && repeat(query), pause);
    failures.set(query, { error: action.error, since, nextTry });
  }
  // A read that has failed counts as failed until its answer is there, also while it is asked again. What stands on
  // the screen instead, be it "Retry" or a form, would otherwise give way to a spinner now and then.
  if (action.type === 'fetch' && failure && query.state.status === 'pending') {
    query.setState({ status: 'error', error: failure.error });
  }
});

let isConnectionLost = false;
export const connectionFailed = () => {
  isConnectionLost = true;
};
/** The first answer after a lost connection brings back what was lost with it. */
export function connectionWorks() {
  if (!isConnectionLost) return;
  isConnectionLost = false;
  askAgain();
}
