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

it('shows a payment once, in its latest state, and never ends without a spinner while more are on the way', async () => {
  jest.useFakeTimers();
  const payments = [3, 2, 1, 0].map((id) => ({ id, state: 'sent' }));
  scriptBackend(async ({ params }) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const skip = Number(params.skip);
    return { body: { skip, items: payments.slice(skip, skip + 2), count: payments.length } };
  });
  const after = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return [screen.getByRole('log').textContent, screen.queryAllByRole('progressbar').length];
  };
  const press = (name: string) => fireEvent.click(screen.getByText(name));

  render(inApp(<Payments />));
  expect(await after(1100)).toEqual(['3 sent, 2 sent', 0]);

  payments.unshift({ id: 4, state: 'sent' });
  payments[2] = { id: 2, state: 'arrived' };
  press('More');
  expect(await after(100)).toEqual(['3 sent, 2 sent', 1]);
  expect(await after(1000)).toEqual(['3 sent, 2 arrived, 1 sent', 0]);

  press('Refetch');
  expect(await after(100)).toEqual(['3 sent, 2 arrived, 1 sent', 1]);
  press('More');
  expect(await after(2000)).toEqual(['4 sent, 3 sent, 2 arrived, 1 sent', 1]);
  expect(await after(1000)).toEqual(['4 sent, 3 sent, 2 arrived, 1 sent, 0 sent', 0]);
  jest.useRealTimers();
});
