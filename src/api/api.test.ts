import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { createElement, type PropsWithChildren } from 'react';
import { API_INSTANCE } from '@/core/http/customInstance';
import { isConnectionFailure } from '@/core/http/failures';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { api, contestApi } from './api';

const sent: string[] = [];

API_INSTANCE.defaults.adapter = async (config) => {
  const address = decodeURIComponent(API_INSTANCE.getUri(config));
  sent.push([address.slice(address.search(/(\/contest)?\/api\./)), config.data].filter(Boolean).join(' '));
  return { status: 200, data: { skip: 0, items: ['first'], count: 2 }, headers: {}, config, statusText: '' };
};

beforeEach(() => {
  sent.length = 0;
});

test.each<[string, () => Promise<unknown>]>([
  ['/api.user.rights.get', () => api.user.rights.get_()],
  ['/api.user.meta.account.delete?id=7', () => api.user.meta.account.delete_(7)],
  ['/api.user.mobile.calls.generateTokenAsync', () => api.user.mobile.calls.generateToken()],
  [
    '/api.def.user.user.signIn?email=a@b.c&password=x&rememberMe=false {"captchaId":"","captchaAnswer":""}',
    () => api.def.user.user.signIn('a@b.c', 'x', { captchaId: '', captchaAnswer: '' }, false),
  ],
  [
    '/api.user.wallet.report.operations.getRangeReportFile?fileType=csv {"filter":"all"}',
    () => api.user.wallet.report.operations.getRangeReportFile({ filter: 'all' }, 'csv'),
  ],
  [
    '/api.user.partner.brimora.main.ib.getSummary',
    () => api.user.partner.brimora.main.ib.getSummary(undefined),
  ],
  [
    '/contest/api.user.contest.participant.join?contestId=4',
    () => contestApi.user.contest.participant.join(4, undefined),
  ],
])('sends %s', async (request, call) => {
  await call();
  expect(sent).toEqual([request]);
});

/** Compares the members that an operation has at runtime with those that the compiler knows. */
const offers = <Namespace extends object>(
  namespace: Namespace,
  own: string,
  ...members: (keyof Namespace)[]
) => [own, members, Object.keys(namespace).filter((member) => member.toLowerCase().includes(own))] as const;

test.each([
  offers(api.user.rights, 'get', 'getUrl', 'get_', 'useGet_Query', 'useGet_Mutation'),
  offers(api.user.ct, 'isvisible', 'isVisibleUrl', 'isVisible', 'useIsVisible'),
  offers(api.user.psp.paymenthot, 'getbanklist', 'getBankListUrl', 'getBankList', 'useGetBankListQuery'),
  offers(api.user.mobile.calls, 'createcall', 'createCallAsyncUrl', 'createCallAsync'),
  // A list is paged only if it takes no other scalars than `skip` and `take`.
  offers(
    api.user.meta.account.deal,
    'getorders',
    'getOrdersUrl',
    'getOrders',
    'useGetOrdersQuery',
    'useGetOrdersMutation',
  ),
])('has exactly these members for %s: %j', (_, expected, members) => {
  expect(members).toEqual(expected);
});

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(QueryClientProvider, { client: queryClient }, children);

test('a paged query sends its page in the query string, even if the body contains one too', async () => {
  const filter = { skip: 0, take: 10 };
  const { result } = renderHook(
    () => api.user.voice.useGetRangeInfiniteQuery(filter, { query: { queryKey: [filter] }, itemsPerPage: 1 }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  result.current.fetchNextPage();
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(2));
  expect(sent).toEqual(
    [0, 1].map((skip) => `/api.user.voice.getRange?skip=${skip}&take=1 {"skip":0,"take":10}`),
  );
});

test('a query with arguments does not compile without a cache key', async () => {
  const { result } = renderHook(
    () => [
      // @ts-expect-error: without a cache key, two accounts would share one response
      api.user.meta.account.useGetSingleQuery(1, { query: { enabled: false } }),
      api.user.meta.account.useGetSingleQuery(2, { query: { queryKey: [2] } }),
    ],
    { wrapper },
  );
  await waitFor(() => expect(result.current[1]?.data).toBeDefined());
  expect(result.current[0]?.data).toBeUndefined();
});

test.each<[string, () => Promise<unknown>, unknown]>([
  ['a read fails', () => api.user.ct.investor.getSingle(1), 'a failure'],
  ['a read without “get” in its name fails', () => api.user.mobile.calls.searchAsync('ann'), 'a failure'],
  ['a read with `mayBeEmpty` resolves', () => api.user.notification.languages.settings.tryGet(), null],
  ['a change resolves', () => api.user.ct.investor.update(1), ''],
])('a direct call with an empty response: %s', async (_, call, outcome) => {
  scriptBackend(() => ({ body: '' }));
  expect(await call().catch(() => 'a failure')).toBe(outcome);
});

test('times out a read without a response, but never a change', async () => {
  jest.useFakeTimers();
  scriptBackend(() => new Promise(() => {}));
  const ended: string[] = [];
  api.user.mail.getSingle(1).catch((failure) => ended.push(`asked: ${isConnectionFailure(failure)}`));
  api.user.mail.delete_(1).finally(() => ended.push('changed'));
  await jest.advanceTimersByTimeAsync(3_600_000);
  jest.useRealTimers();
  expect(ended).toEqual(['asked: true']);
});
