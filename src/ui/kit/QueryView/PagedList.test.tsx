import { act, fireEvent, render, screen } from '@testing-library/react';
import { scriptBackend } from '@/core/http/scriptedBackend';
import type { PagedResult } from '@/core/http/types';
import { useInfiniteQueryApi } from '@/core/http/useInfiniteQueryApi';
import { inApp } from '@/ui/inApp';
import { Text } from '../Text';
import { usePagedList } from './PagedList';

interface Payment {
  id: number;
  state: string;
}

function Payments() {
  const query = useInfiniteQueryApi<PagedResult<Payment>>('/api.payments', {}, { itemsPerPage: 2 });
  const { items, list } = usePagedList({ query, empty: null });
  return (
    <>
      <Text role="log">{items.map(({ id, state }) => `${id} ${state}`).join(', ')}</Text>
      <Text onPress={list.onEndReached}>More</Text>
      <Text onPress={() => query.refetch()}>Refetch</Text>
      {list.ListFooterComponent}
    </>
  );
}

it('shows a payment once, in its latest state, and always goes on to the end of the list', async () => {
  jest.useFakeTimers();
  const payments = [7, 6, 5, 4, 3, 2, 1].map((id) => ({ id, state: 'sent' }));
  let failing: number | undefined;
  scriptBackend(async ({ params }) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const skip = Number(params.skip);
    if (skip === failing) return { status: 500 };
    return { body: { skip, items: payments.slice(skip, skip + 2), count: payments.length } };
  });
  const after = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    const end = screen.queryByRole('progressbar') ? 'spinner' : screen.queryByRole('button')?.textContent;
    return [screen.getByRole('log').textContent, end];
  };
  const press = (name: string) => fireEvent.click(screen.getByText(name));

  render(inApp(<Payments />));
  expect(await after(1100)).toEqual(['7 sent, 6 sent', undefined]);

  payments.unshift({ id: 8, state: 'sent' });
  payments[2] = { id: 6, state: 'arrived' };
  press('More');
  expect(await after(100)).toEqual(['7 sent, 6 sent', 'spinner']);
  expect(await after(1000)).toEqual(['7 sent, 6 arrived, 5 sent', undefined]);

  // The end is reached during a refetch.
  press('Refetch');
  press('More');
  expect(await after(2100)).toEqual(['8 sent, 7 sent, 6 arrived, 5 sent', 'spinner']);
  const loaded = '8 sent, 7 sent, 6 arrived, 5 sent, 4 sent, 3 sent';
  expect(await after(1000)).toEqual([loaded, undefined]);

  // A refetch replaces the request for the next page, which has failed.
  failing = 6;
  press('More');
  expect(await after(1100)).toEqual([loaded, 'Retry']);
  press('Refetch');
  failing = undefined;
  expect(await after(3100)).toEqual([loaded, 'spinner']);
  expect(await after(1000)).toEqual([`${loaded}, 2 sent, 1 sent`, undefined]);

  // The end is reached after a refetch has failed. The rows before it must not stay as they were.
  payments.push({ id: 0, state: 'sent' });
  press('Refetch');
  await after(4100);
  failing = 0;
  press('Refetch');
  await after(1100);
  payments[0] = { id: 8, state: 'arrived' };
  failing = undefined;
  press('More');
  const all = '8 arrived, 7 sent, 6 arrived, 5 sent, 4 sent, 3 sent, 2 sent, 1 sent, 0 sent';
  expect(await after(5100)).toEqual([all, undefined]);
  jest.useRealTimers();
});
