import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { UserInfo } from '@/api';
import { setUser } from '@/core/stores/userInfo';
import { customInstance } from './customInstance';
import { invalidate, queryClient } from './queryClient';
import { scriptBackend } from './scriptedBackend';
import { useInfiniteQueryApi } from './useInfiniteQueryApi';
import { useQueryApi } from './useQueryApi';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

beforeEach(() => queryClient.clear());

it('a query that the backend refuses before registration waits until the user is registered', async () => {
  const requests = scriptBackend(() => ({ body: {} }));
  setUser({ id: 1, preRegistration: true } as UserInfo);
  renderHook(() => useQueryApi('/api.user.wallet.getAll'), { wrapper });
  renderHook(() => useQueryApi('/api.user.kyc.getSingle', {}, { query: { enabled: true } }), { wrapper });
  renderHook(() => useQueryApi('/api.user.rights.getOther'), { wrapper });
  const paths = () => requests.map(({ path }) => path);
  await waitFor(() => expect(paths()).toEqual(['/api.user.kyc.getSingle', '/api.user.rights.getOther']));
  act(() => setUser({ id: 1, preRegistration: false } as UserInfo));
  await waitFor(() => expect(paths()).toContain('/api.user.wallet.getAll'));
});

it('retries at growing intervals if the backend is unreachable, broken or busy, but not after a refusal', async () => {
  jest.useFakeTimers();
  const statuses = { '/api.down': 502, '/api.broken': 500, '/api.busy': 429, '/api.refused': 400 };
  const requests = scriptBackend(({ path }) => ({
    status: statuses[path as keyof typeof statuses],
    body: {},
  }));
  const drawn: boolean[][] = [];
  renderHook(() => drawn.push(Object.keys(statuses).map((path) => useQueryApi(path).isError)), { wrapper });
  const counts = () =>
    Object.keys(statuses).map((asked) => requests.filter(({ path }) => path === asked).length);
  await act(() => jest.advanceTimersByTimeAsync(3_700));
  expect(counts()).toEqual([3, 1, 1, 1]);
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  jest.useRealTimers();
  // After the first failures, the errors stay on the screen during each retry.
  const firstFailures = drawn.findIndex((errors) => !errors.includes(false));
  expect(drawn.slice(firstFailures).flat()).not.toContain(false);
  const [refused, ...retried] = counts().reverse();
  expect(refused).toBe(1);
  expect(Math.min(...retried)).toBeGreaterThan(50);
  expect(Math.max(...retried)).toBeLessThan(90);
});

it('sends no more requests during an outage than a screen needs to stay up to date', async () => {
  jest.useFakeTimers();
  const requests = scriptBackend(() => {
    throw new Error();
  });
  renderHook(() => useQueryApi('/api.x', {}, { query: { refetchInterval: 15_000 } }), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  requests.length = 0;
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(requests.length).toBeLessThan(45);

  // An hour later, a single failure is again hidden behind the spinner.
  cleanup();
  await jest.advanceTimersByTimeAsync(3_600_000);
  requests.length = 0;
  renderHook(() => useQueryApi('/api.y'), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(3_700));
  jest.useRealTimers();
  expect(requests).toHaveLength(3);
});

it('shows an error after a minute without a response, and then retries the query', async () => {
  jest.useFakeTimers();
  const answer = jest.fn(() => Promise.resolve({ body: 'there' }));
  answer.mockReturnValueOnce(new Promise(() => {}));
  scriptBackend(answer);
  const { result } = renderHook(() => useQueryApi('/api.x'), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(60_100));
  expect(result.current.isError).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  expect(result.current.data).toBe('there');
});

it('waits for a slow response as long as parts of it arrive', async () => {
  jest.useFakeTimers();
  scriptBackend(async (_, sendPart) => {
    for (let part = 0; part < 4; part += 1) {
      await new Promise((resolve) => setTimeout(resolve, 50_000));
      sendPart();
    }
    return { body: 'a file' };
  });
  const { result } = renderHook(() => useQueryApi('/api.x'), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(201_000));
  jest.useRealTimers();
  expect(result.current.data).toBe('a file');
});

it('loads a list page by page to its end', async () => {
  const requests = scriptBackend(({ params }) => {
    const skip = Number(params.skip);
    return { body: { skip, items: Array(Math.min(10, 25 - skip)).fill('item'), count: 25 } };
  });
  const { result } = renderHook(() => useInfiniteQueryApi('/api.list', { search: 'a' }), { wrapper });
  for (const more of [true, true, false]) {
    await waitFor(() => expect(result.current.isFetching).toBe(false));
    expect([result.current.hasNextPage, result.current.hasPreviousPage]).toEqual([more, false]);
    if (more) act(() => void result.current.fetchNextPage());
  }
  expect(requests.map(({ params, body }) => ({ ...params, body }))).toEqual(
    [0, 10, 20].map((skip) => ({ skip, take: 10, body: { search: 'a' } })),
  );
});

it('retries only the page of a list that has failed to load', async () => {
  jest.useFakeTimers();
  const requests = scriptBackend(({ params }) => {
    if (params.skip && requests.length < 6) throw new Error();
    return { body: { skip: params.skip, items: [1], count: 2 } };
  });
  const { result } = renderHook(() => ({ ...useInfiniteQueryApi('/api.list') }), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(100));
  act(() => void result.current.fetchNextPage());
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  jest.useRealTimers();
  expect(result.current.data?.pages).toHaveLength(2);
  expect(requests.map(({ params }) => params.skip)).toEqual([0, 1, 1, 1, 1, 1]);
});

it.each([
  [null, false, { isError: true, data: undefined }],
  ['', false, { isError: true, data: undefined }],
  ['', true, { isError: false, data: null }],
  [false, false, { isError: false, data: false }],
])('reads the response %p with `mayBeEmpty` %p', async (body, mayBeEmpty, read) => {
  scriptBackend(() => ({ body }));
  const { result } = renderHook(() => ({ ...useQueryApi('/api.read', {}, { mayBeEmpty }) }), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ isPending: false, ...read }));
});

it('refetches only the first page when a list is opened again or pulled to refresh', async () => {
  const requests = scriptBackend(({ params }) => ({ body: { skip: params.skip, items: [1], count: 9 } }));
  const open = () =>
    renderHook(() => ({ ...useInfiniteQueryApi('/api.list', {}, { query: { staleTime: 0 } }) }), { wrapper });
  const first = open();
  await waitFor(() => expect(first.result.current.hasNextPage).toBe(true));
  await act(() => first.result.current.fetchNextPage());
  first.unmount();

  const second = open();
  await waitFor(() => expect(second.result.current.isFetchedAfterMount).toBe(true));
  expect(requests.map(({ params }) => params.skip)).toEqual([0, 1, 0]);

  // A pull also resets the list to its first page.
  await act(() => second.result.current.fetchNextPage());
  await act(() => second.result.current.restart());
  expect(requests.map(({ params }) => params.skip)).toEqual([0, 1, 0, 1, 0]);
  await waitFor(() => expect(second.result.current.data?.pages).toHaveLength(1));
});

it.each<[string, () => unknown]>([
  ['another request succeeds', () => customInstance({ url: '/api.other' })],
  [
    'the app returns to the foreground',
    () => {
      globalThis.device.background();
      globalThis.device.foreground();
    },
  ],
])('refetches after a lost connection, but not after a refusal, as soon as %s', async (_, comeBack) => {
  jest.useFakeTimers();
  let isDown = true;
  const requests = scriptBackend(({ path }) => {
    if (isDown && path === '/api.lost') throw new Error();
    return path === '/api.refused' ? { status: 400, body: {} } : { body: 'there' };
  });
  const { result } = renderHook(() => [useQueryApi('/api.lost'), useQueryApi('/api.refused')], { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(4_000));
  expect(result.current.map(({ isError }) => isError)).toEqual([true, true]);

  isDown = false;
  await act(async () => {
    comeBack();
    await jest.advanceTimersByTimeAsync(100);
  });
  jest.useRealTimers();
  expect(result.current[0]?.data).toBe('there');
  expect(requests.filter(({ path }) => path === '/api.refused')).toHaveLength(1);
});

it('asks a backend that is half down ever more rarely', async () => {
  jest.useFakeTimers();
  const requests = scriptBackend(({ path }) => {
    if (path === '/api.cut') throw new Error();
    return { body: 'there' };
  });
  renderHook(() => useQueryApi('/api.cut'), { wrapper });
  renderHook(() => useQueryApi('/api.well', {}, { query: { refetchInterval: 5_000 } }), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  jest.useRealTimers();
  expect(requests.filter(({ path }) => path === '/api.cut').length).toBeLessThan(25);
});

it.each([
  ['that a screen is waiting for', false],
  ['whose screen has been left', true],
])('repeats a request %s if its data changes meanwhile', async (_, isLeft) => {
  const answers: ((body: string) => void)[] = [];
  scriptBackend(() => new Promise((resolve) => answers.push((body) => resolve({ body }))));
  const open = () => renderHook(() => useQueryApi('/api.x'), { wrapper });
  let screen = open();
  await waitFor(() => expect(answers).toHaveLength(1));
  if (isLeft) screen.unmount();

  invalidate('/api.x');
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[0]?.('old');
  answers[1]?.('new');
  if (isLeft) screen = open();
  await waitFor(() => expect(screen.result.current.data).toBe('new'));
});

it('refetches after a stay in the background what is as old as the screen allows, and after a change of the clock', async () => {
  jest.useFakeTimers();
  const requests = scriptBackend(({ path }) => ({
    status: path === '/api.refused' ? 400 : 200,
    body: { items: [] },
  }));
  const fresh = { query: { staleTime: 0 } };
  const read = () => [
    useQueryApi('/api.answer', {}, fresh),
    useQueryApi('/api.x'),
    useQueryApi('/api.refused', {}, fresh),
    useInfiniteQueryApi('/api.longList', {}, fresh),
  ];
  renderHook(read, { wrapper });
  const askedAfter = async (pause: number) => {
    requests.length = 0;
    await act(async () => {
      globalThis.device.background();
      await jest.advanceTimersByTimeAsync(pause);
      globalThis.device.foreground();
      await jest.advanceTimersByTimeAsync(100);
    });
    return [...new Set(requests.map(({ path }) => path))];
  };
  await act(() => jest.advanceTimersByTimeAsync(100));
  const pages = Array(4).fill({ items: [1], count: 4 });
  act(() => void queryClient.setQueryData(['/api.longList'], { pages, pageParams: [0, 1, 2, 3] }));
  expect(await askedAfter(50_000)).toEqual([]);
  expect(await askedAfter(61_000)).toEqual(['/api.answer']);
  expect(await askedAfter(700_000)).toEqual(['/api.answer', '/api.x', '/api.refused', '/api.longList']);
  jest.setSystemTime(Date.now() - 3_600_000);
  expect(await askedAfter(0)).toEqual(['/api.answer', '/api.x', '/api.longList']);
  jest.useRealTimers();
});
