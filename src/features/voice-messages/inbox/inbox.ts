import { createStore } from 'zustand';
import type { UtcTime } from '@/api';
import { isUnanswered } from '@/core/http/failures';
import type { PagedResult } from '@/core/http/types';
import { getSession } from '@/core/stores/auth';
import { dateKit, formatDate, groupByDay, logError } from '@/core/utils';

export const PAGE_SIZE = 10;

type Load = 'first' | 'more';

interface InboxState<Item> {
  /** `undefined` until the first page has loaded. */
  items?: Item[];
  count: number;
  loading?: Load;
  failed?: Load;
  /** Whether a retry may succeed: the backend itself has not responded, as opposed to a refusal. */
  mayPass?: boolean;
}

export interface InboxSource<Item> {
  /** Names the list in error records. */
  name: string;
  readPage(skip: number): Promise<PagedResult<Item>>;
  /** Called instead of logging an error when a refresh by the user has failed. */
  onRefreshFailure?(failure: unknown): void;
}

/**
 * The rows of one filter. Each page is requested with the number of loaded rows as its offset, so pages and deletions
 * run one after another: a deletion during a page request would shift the backend's list, and a row would be skipped.
 * For the same reason the rows are not in the query cache, which would refetch the pages at their old offsets.
 */
export function createInbox<Item extends { id: number }>({
  name,
  readPage,
  onRefreshFailure,
}: InboxSource<Item>) {
  const store = createStore<InboxState<Item>>(() => ({ count: 0 }));
  const { getState, setState } = store;
  const asked = new Set<Load>();
  let queue: Promise<unknown> = Promise.resolve();

  function inTurn(step: () => Promise<void>) {
    const session = getSession();
    // Another user may have signed in before this step's turn comes.
    const outcome = queue.then(() => (session === getSession() ? step() : undefined));
    queue = outcome.catch(() => {});
    return outcome;
  }

  const hasMore = () => (getState().items?.length ?? 0) < getState().count;

  async function read(load: Load, isRepeated: boolean) {
    const held = load === 'more' ? (getState().items ?? []) : [];
    setState({ loading: load });
    try {
      const page = await readPage(held.length);
      // A message that has arrived in the meantime shifts the backend's list, so this page may repeat a row that is
      // already loaded.
      const added = (page.items ?? []).filter(({ id }) => !held.some((row) => row.id === id));
      const before = load === 'more' ? (getState().items ?? []) : [];
      const count = added.length > 0 ? page.count : held.length;
      setState({ items: [...before, ...added], count, failed: undefined });
    } catch (failure) {
      if (load === 'first' && getState().items && onRefreshFailure && !isRepeated) onRefreshFailure(failure);
      else logError({ namespace: name, errorObject: failure });
      setState({ failed: load, mayPass: isUnanswered(failure) });
    }
  }

  async function ask(load: Load, isRepeated = false) {
    if (asked.has(load)) return;
    asked.add(load);
    await inTurn(async () => {
      if (load === 'first' || hasMore()) await read(load, isRepeated);
      asked.delete(load);
      setState({ loading: undefined });
    });
  }

  return {
    store,
    refresh: () => ask('first'),
    loadMore: () => ask('more'),
    /** Repeats the request that has failed, unless the backend has refused it. */
    retry: () => {
      const { failed, mayPass } = getState();
      if (failed && mayPass) ask(failed, true);
    },

    async remove(id: number, request: () => Promise<unknown>) {
      await inTurn(async () => {
        await request();
        const { items, count } = getState();
        if (!items?.some((row) => row.id === id)) return;
        setState({ items: items.filter((row) => row.id !== id), count: count - 1 });
      });
      // An empty list cannot be scrolled to its end, so `onEndReached` would not load the next page.
      if (getState().items?.length === 0) ask('more');
    },

    update(id: number, change: Partial<Item>) {
      setState({ items: getState().items?.map((row) => (row.id === id ? { ...row, ...change } : row)) });
    },
  };
}

/** Groups the items by day, the newest first. */
export function toSections<Item>(items: readonly Item[], timeOf: (item: Item) => UtcTime) {
  const newestFirst = [...items].sort((one, other) => dateKit(timeOf(other)).diff(timeOf(one)));
  return groupByDay(newestFirst, (item) => formatDate(timeOf(item), 'DD MMMM YYYY'));
}
