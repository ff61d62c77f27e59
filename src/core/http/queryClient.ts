import { focusManager, type Query, QueryClient } from '@tanstack/react-query';
import { appState } from '@/platform/app-state';
import { isConnectionFailure, isGatewayAnswer } from './failures';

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

/** No answer of the backend's own came, so the next try may well bring one. A refusal is left alone. */
const mayPass = ({ state: { status, error } }: Query) =>
  status === 'error' && (isConnectionFailure(error) || isGatewayAnswer(error));

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: TEN_MINUTES,
      refetchOnWindowFocus: false,
      refetchInterval: (query) =>
        mayPass(query as Query) &&
        Math.min(FIRST_PAUSE * 2 ** (query.state.errorUpdateCount - 1), LONGEST_PAUSE),
      networkMode: 'always',
      retry: (failures, error) => failures < REPEATS && isConnectionFailure(error),
    },
    // A payment pressed without a connection fails at once and is not kept for later.
    mutations: { networkMode: 'always' },
  },
});

const failures = new WeakMap<object, Error>();

/**
 * A failed read counts as failed until its answer is there, also while it is asked again: what stands on the screen
 * instead, be it "Retry" or a form, does not give way to a spinner now and then. Only who opens a screen waits anew.
 */
queryClient.getQueryCache().subscribe((event) => {
  const { query } = event;
  if (event.type === 'observerAdded') failures.delete(query);
  if (event.type !== 'updated') return;
  if (event.action.type === 'error') failures.set(query, event.action.error);
  if (event.action.type === 'fetch' && query.state.status === 'pending' && failures.has(query))
    query.setState({ status: 'error', error: failures.get(query) });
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

/** Asks anew for all that a lost connection has kept from the screens that are open. */
export function askAgain() {
  queryClient.refetchQueries({
    type: 'active',
    predicate: (query) => mayPass(query) && query.state.fetchStatus === 'idle',
  });
  for (const retry of retries) retry();
}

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
