import { act, renderHook, waitFor } from '@testing-library/react';
import { api } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import { changeMessage, inboxOptions, toSections } from './messages';

it('keeps all rows if a pull to refresh is refused, and neither ends too late nor looks empty after deletions', async () => {
  const backend = { status: 200 };
  scriptBackend(({ params }) => {
    const skip = Number(params.skip);
    const items = Array.from({ length: 10 }, (_, index) => ({ id: skip + index }));
    return { status: backend.status, body: { skip, items, count: 20 } };
  });
  const { result } = renderHook(
    () => {
      const query = api.user.mail.useGetRangeInfiniteQuery({ search: '' }, { query: inboxOptions() });
      return { query, ids: query.data?.pages.flatMap(({ items }) => items.map(({ id }) => id)) };
    },
    { wrapper: ({ children }) => inApp(children) },
  );
  await waitFor(() => expect(result.current.ids).toHaveLength(10));
  await act(() => result.current.query.fetchNextPage());

  backend.status = 400;
  await act(async () => expect(await result.current.query.restart()).toMatchObject({ count: 20 }));
  expect(result.current.ids).toHaveLength(20);

  const remove = (id: number) => act(async () => changeMessage(api.user.mail.getRangeUrl, id));
  await remove(0);
  await waitFor(() => expect(result.current.ids).toHaveLength(19));
  expect(result.current.query.hasNextPage).toBe(false);
  for (let id = 1; id < 19; id += 1) await remove(id);
  await waitFor(() => expect(result.current.ids).toEqual([19]));
  await remove(19);
  await waitFor(() => expect(result.current.ids).toBeUndefined());
});

it('groups messages by local day, the newest first', () => {
  const [lastOfYear, firstOfYear, evening] = [
    { id: 1, time: new Date(2023, 11, 31, 23, 59) },
    { id: 2, time: new Date(2024, 0, 1, 0, 1) },
    { id: 3, time: new Date(2024, 0, 1, 23, 59) },
  ] as const;
  const messages = [lastOfYear, firstOfYear, evening];
  expect(toSections(messages, ({ time }) => time.toISOString())).toEqual([
    { key: '01 January 2024', data: [evening, firstOfYear] },
    { key: '31 December 2023', data: [lastOfYear] },
  ]);
});
