import { act, render, screen } from '@testing-library/react';
import { dataHasChanged } from '@/core/http/changedData';
import { invalidate } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { useQueryApi } from '@/core/http/useQueryApi';
import { inApp } from '@/ui/inApp';
import { OutdatedNotice } from './OutdatedNotice';

const PATH = '/api.balances';

function Balances() {
  useQueryApi(PATH);
  return <OutdatedNotice paths={[PATH]} />;
}

it('appears as soon as a change is newer than the data, before the refetch has failed, until it succeeds', async () => {
  jest.useFakeTimers();
  let line: 'works' | 'breaks off' | 'is silent' = 'works';
  scriptBackend(() => {
    if (line === 'breaks off') throw new Error();
    return line === 'works' ? { body: [] } : new Promise(() => {});
  });
  const noticesAfter = async (change?: (path: string) => unknown, ms = 20_000) => {
    act(() => void change?.(PATH));
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return screen.queryAllByText('Retry').length;
  };
  const { unmount } = render(inApp(<Balances />));
  expect(await noticesAfter()).toBe(0);

  line = 'breaks off';
  expect(await noticesAfter(invalidate)).toBe(0);
  line = 'is silent';
  expect(await noticesAfter(dataHasChanged, 4_000)).toBe(0);
  expect(await noticesAfter()).toBe(1);
  unmount();
  const { rerender } = render(inApp(<Balances />));
  await act(() => jest.advanceTimersByTimeAsync(100));
  screen.getByText('Retry');
  line = 'works';
  await act(() => jest.advanceTimersByTimeAsync(200_000));
  expect(await noticesAfter()).toBe(0);

  line = 'breaks off';
  // Before the second change, the refetch has already failed.
  for (const change of ['first', 'second']) {
    const beginAnew = () => {
      dataHasChanged(PATH);
      jest.advanceTimersByTime(1);
      rerender(inApp(<Balances key={change} />));
    };
    expect(await noticesAfter(beginAnew, 4_000)).toBe(0);
    expect(await noticesAfter()).toBe(1);
  }
  jest.useRealTimers();
});
