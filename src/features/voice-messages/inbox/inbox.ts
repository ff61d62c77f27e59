import { createStore } from 'zustand';
import type { UtcTime } from '@/api';
import { isUnanswered } from '@/core/http/failures';
import type { PagedResult } from '@/core/http/types';
import { getSession } from '@/core/stores/auth';
import { dateKit, formatDate, groupByDay, logError } from '@/core/utils';

export const PAGE_SIZE = 10;

type Load = 'first' | 'more';

interface InboxState<Item> {
  /** Absent until the first page is there. */
  items?: Item[];
  count: number;
  loading?: Load;
  failed?: Load;
  /** What has failed was not refused. */
  mayPass?: boolean;
}

export interface InboxSource<Item> {
  /** Names the list in error records. */
  name: string;
  readPage(skip: number): Promise<PagedResult<Item>>;
  /** Takes the place of that record when the person's own refresh fails. */
  onRefreshFailure?(failure: unknown): void;
}

/**
 * The rows of one filter. A page begins at the number of rows held, and pages and deletions take turns: one that
 * overtook the other would shift the backend's list under it, and a row would be lost. For the same reason the rows
 * are not in the query cache, which reads a list again by the places that its pages once had.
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
    // Its turn may come when the next person has the phone.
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
      // A message that has come in meanwhile pushes a known one onto this page.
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
    /** Asks once more for what has failed. */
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
      // An empty list has no end to reach.
      if (getState().items?.length === 0) ask('more');
    },

    update(id: number, change: Partial<Item>) {
      setState({ items: getState().items?.map((row) => (row.id === id ? { ...row, ...change } : row)) });
    },
  };
}

/** Under their days, the newest first. */
export function toSections<Item>(items: readonly Item[], timeOf: (item: Item) => UtcTime) {
  const newestFirst = [...items].sort((one, other) => dateKit(timeOf(other)).diff(timeOf(one)));
  return groupByDay(newestFirst, (item) => formatDate(timeOf(item), 'DD MMMM YYYY'));
}
