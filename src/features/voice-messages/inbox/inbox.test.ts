import { waitFor } from '@testing-library/react';
import { createInbox, toSections } from './inbox';

const range = (length: number) => Array.from({ length }, (_, id) => id);

/** An inbox whose backend returns each page after a short delay. */
async function inboxOf(length: number) {
  const backend = { ids: range(length), skips: [] as number[], isDown: false };
  const inbox = createInbox({
    name: 'test',
    readPage: async (skip) => {
      backend.skips.push(skip);
      await new Promise((resolve) => setTimeout(resolve));
      if (backend.isDown) throw new Error('No connection');
      return {
        skip,
        items: backend.ids.slice(skip, skip + 10).map((id) => ({ id })),
        count: backend.ids.length,
      };
    },
  });
  await inbox.refresh();
  const remove = (id: number) => inbox.remove(id, async () => backend.ids.splice(backend.ids.indexOf(id), 1));
  return { ...inbox, remove, backend, held: () => inbox.store.getState().items?.map(({ id }) => id) };
}

it('shows each row exactly once when loading, deletions and a failure overlap', async () => {
  const { loadMore, remove, backend, held } = await inboxOf(25);
  await Promise.all([loadMore(), loadMore(), remove(3)]);
  backend.isDown = true;
  await loadMore();
  backend.isDown = false;
  await Promise.all([remove(4), loadMore()]);
  await loadMore();
  expect(held()).toEqual(backend.ids);
  expect(backend.skips).toEqual([0, 10, 19, 18]);
});

it('loads more rows when all loaded ones are deleted', async () => {
  const { remove, held } = await inboxOf(12);
  await Promise.all(range(10).map(remove));
  await waitFor(() => expect(held()).toEqual([10, 11]));
});

it('shows no row twice, and stops loading at the end, when a new message has shifted the pages', async () => {
  const { loadMore, refresh, backend, held } = await inboxOf(12);
  backend.ids.unshift(99);
  for (const _ of range(4)) await loadMore();
  expect(held()).toEqual(range(12));
  expect(backend.skips).toEqual([0, 10, 12]);
  await refresh();
  expect(held()).toEqual([99, ...range(9)]);
});

it('groups messages by local day, the newest first', () => {
  const [lastOfYear, firstOfYear, evening] = [
    new Date(2023, 11, 31, 23, 59),
    new Date(2024, 0, 1, 0, 1),
    new Date(2024, 0, 1, 23, 59),
  ];
  expect(toSections([lastOfYear, firstOfYear, evening], (time) => time.toISOString())).toEqual([
    { key: '01 January 2024', data: [evening, firstOfYear] },
    { key: '31 December 2023', data: [lastOfYear] },
  ]);
});
