import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import { OpenTrades } from './tradeLists';

test('if the selected page has vanished, the last one is loaded, and nothing claims that there are no trades', async () => {
  let trades = Array.from({ length: 11 }, (_, id) => ({ id, symbol: `TRADE${id}`, size: 1, profit: 1 }));
  let sendLastPage = () => {};
  const lastPage = new Promise<void>((resolve) => {
    sendLastPage = resolve;
  });
  const requests = scriptBackend(async ({ params: { skip, take } }) => {
    const [from, count] = [Number(skip), Number(take)];
    if (from === 5) await lastPage;
    return { body: { skip: from, items: trades.slice(from, from + count), count: trades.length } };
  });
  render(inApp(<OpenTrades investorId={1} />));
  await screen.findByText('TRADE4');
  // Some of them are closed before the user turns to the third page.
  trades = trades.slice(0, 7);
  fireEvent.click(screen.getByText('3'));
  await waitFor(() => expect(requests.at(-1)?.params).toMatchObject({ skip: 5 }));
  expect(screen.queryByText('No data')).toBeNull();
  sendLastPage();
  await screen.findByText('TRADE6');
  expect(screen.queryByText('3')).toBeNull();
});
