import {
  focusManager,
  type InfiniteData,
  type Query,
  QueryClient,
  type QueryFilters,
} from '@tanstack/react-query';
import { isCancel } from 'axios';
import { appState } from '@/platform/app-state';
import { isConnectionFailure, isTemporary } from './failures';

focusManager.setEventListener((setFocused) =>
  appState.listen((state) => {
    if (state === 'active') invalidateFuture();
    setFocused(state === 'active');
    if (state === 'active') retryFailedQueries();
  }),
);

const ONE_SECOND = 1000;
const TEN_SECONDS = 10_000;
const ONE_MINUTE = 60_000;
const TEN_MINUTES = 600_000;
const MAX_RETRIES = 2;
const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 60_000;

/** Varies a pause by a fifth, so that a backend that recovers does not hear from all phones in the same second. */
const withJitter = (pause: number) => pause * (0.8 + 0.4 * Math.random());

/** Whether the data is that of a list with so many pages that it takes long to refetch all of them. */
export const isLongList = (data: unknown) =>
  ((data as InfiniteData<unknown> | undefined)?.pages?.length ?? 0) > 3;

/** The part of a query that tells the age of its last response. */
export interface Answered {
  state: { data: unknown; status: string; dataUpdatedAt: number; errorUpdatedAt: number };
}

/** Whether the last response is more than a minute old, or more than ten minutes for a failure or a long list. */
export function isOld({ state: { data, status, dataUpdatedAt, errorUpdatedAt } }: Answered) {
  const limit = status === 'error' || isLongList(data) ? TEN_MINUTES : ONE_MINUTE;
  return Date.now() - Math.max(dataUpdatedAt, errorUpdatedAt) >= limit;
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: TEN_MINUTES,
      // A return from another app refetches what is stale. With a `staleTime` of 0, that is everything older than a
      // minute, so that the user sees what the broker has answered or decided meanwhile.
      refetchOnWindowFocus: isOld,
      networkMode: 'always',
      // A request that was cancelled after a minute of silence is not retried at once. Otherwise the user would see a
      // spinner for three minutes before the "Retry" button.
      retry: (failures, error) =>
        failures < MAX_RETRIES && isConnectionFailure(error) && !isCancel(error) && !isLostForLong(),
      retryDelay: (failures) => withJitter(ONE_SECOND * 2 ** failures),
    },
    // Without a connection a payment fails at once and is not queued for later.
    mutations: { networkMode: 'always' },
  },
});

/**
 * Marks the cached responses that match `filters` as outdated, by default all of them. Queries of mounted screens are
 * refetched at once. A request that is in flight is sent again, because its response may be older than the change.
 */
export function invalidateMatching(filters: QueryFilters = {}) {
  for (const query of queryClient.getQueryCache().findAll(filters)) {
    if (query.state.fetchStatus === 'idle') continue;
    query.cancel({ silent: true });
    query.fetch().catch(() => {});
  }
  return queryClient.invalidateQueries(filters, { cancelRefetch: false });
}

/**
 * If the phone's clock has been set back, the cached responses are from the future. React Query would not refetch them
 * until the clock has caught up.
 */
const invalidateFuture = () =>
  invalidateMatching({ predicate: ({ state }) => state.dataUpdatedAt > Date.now() });

/** Marks the responses of these operations as outdated. */
export const invalidate = (...paths: string[]) =>
  Promise.all(paths.map((path) => invalidateMatching({ queryKey: [path] })));

const retries = new Set<() => void>();

/** For pictures, which are loaded without a query. `retry` is called whenever failed queries are retried. */
export function onRetryFailedQueries(retry: () => void) {
  retries.add(retry);
  return () => void retries.delete(retry);
}

/**
 * Retries a failed query if a mounted screen uses it and another attempt may succeed. The failed fetch is repeated
 * unchanged, because in a list it may have been for the next page. A refusal is not retried.
 */
function retryQuery(query: Query) {
  const { status, error, fetchStatus, fetchMeta } = query.state;
  if (status !== 'error' || !isTemporary(error) || fetchStatus !== 'idle' || !query.isActive()) return;
  query.fetch({ ...query.options, retry: false }, { meta: fetchMeta ?? undefined }).catch(() => {});
}

/** Retries everything that the mounted screens lack because of a lost connection. */
export function retryFailedQueries(queries = queryClient.getQueryCache().getAll()) {
  queries.forEach(retryQuery);
  for (const retry of retries) retry();
}

interface Failure {
  error: Error;
  since: number;
  nextTry: ReturnType<typeof setTimeout>;
  /** Whether it has already been retried because another request succeeded. */
  hadItsChance: boolean;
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
    const { since, hadItsChance } = failure ?? { since: Date.now(), hadItsChance: false };
    // Each pause is twice as long as all the time since the first failure.
    const pause = withJitter(Math.min(Math.max(2 * (Date.now() - since), FIRST_PAUSE), LONGEST_PAUSE));
    const nextTry = setTimeout(() => focusManager.isFocused() && retryQuery(query), pause);
    failures.set(query, { error: action.error, since, nextTry, hadItsChance });
  }
  // @tanstack/react-query 5.108 sets a failed query back to pending when it is refetched. The error state is
  // restored, because otherwise a spinner would replace the "Retry" button or the form at every retry.
  if (action.type === 'fetch' && failure && query.state.status === 'pending') {
    query.setState({ status: 'error', error: failure.error });
  }
});

let lostSince: number | undefined;
let failedAt = 0;
export const connectionFailed = () => {
  const now = Date.now();
  // A failure from before a longer silence tells nothing about the connection now.
  if (lostSince === undefined || now - failedAt > 2 * LONGEST_PAUSE) lostSince = now;
  failedAt = now;
};
/** Whether the last requests have failed for lack of a connection. */
export const getIsConnectionLost = () => lostSince !== undefined;
/**
 * Whether reads are no longer retried at once. Otherwise a screen that refetches its data every 15 seconds would send
 * three times as many requests during an outage.
 */
const isLostForLong = () => lostSince !== undefined && Date.now() - lostSince > TEN_SECONDS;
/**
 * Called for every successful response. The first one after a lost connection retries what has failed, but each query
 * only once: if it fails again, its own pauses decide. Otherwise a backend that is half down would be asked without end.
 */
export function connectionWorks() {
  if (!getIsConnectionLost()) return;
  lostSince = undefined;
  retryFailedQueries(
    queryClient.getQueryCache().findAll({
      predicate: (query) => {
        const failure = failures.get(query);
        if (!failure || failure.hadItsChance) return false;
        failure.hadItsChance = true;
        return true;
      },
    }),
  );
}
