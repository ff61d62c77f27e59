import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { createElement } from 'react';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { microphone } from '@/platform/microphone';
import { initCalls, requestMicrophoneEarly, useIdentityAgain } from './initCalls';
import { useCallsAuthentication } from './useCallsAuthentication';

const identity = () => useCallsAuthentication.getState();

afterEach(() => queryClient.clear());

it('removes the identity of the previous user, even if creating the new one fails, and keeps the token encrypted', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let hasTokens = false;
  scriptBackend(({ path }) => {
    if (path.includes('getCurrentUserInfo')) return { body: { id: 2, firstName: 'Ben', lastName: 'Lee' } };
    if (path.includes('rights')) return { body: { featureRights: { allowCalls: true } } };
    return hasTokens ? { body: { token: 'of Ben' } } : { status: 500 };
  });
  identity().signIn('1', 'Ann Kay', 'of Ann');
  setFxToken('session of Ben');

  await initCalls();
  expect(identity()).toMatchObject({ userId: null, token: null });
  hasTokens = true;
  await initCalls();
  expect(identity()).toMatchObject({ userId: '2', userName: 'Ben Lee', token: 'of Ben' });
  expect(JSON.stringify(localStorage)).not.toContain('of Ben');
});

it('is retried together with the other failed queries of the mounted screens', async () => {
  let isConnected = false;
  const answer = { id: 4, featureRights: { allowCalls: true }, token: 'of Dee' };
  scriptBackend(() => (isConnected ? { body: answer } : { status: 500 }));
  clearToken();
  const { unmount } = renderHook(useIdentityAgain, {
    wrapper: ({ children }) => createElement(QueryClientProvider, { client: queryClient }, children),
  });
  await initCalls();
  isConnected = true;
  await queryClient.refetchQueries({ type: 'active' });
  expect(identity()).toMatchObject({ userId: '4', token: 'of Dee' });
  unmount();
});

it.each([
  [{}, '3'],
  [{ firstName: 'Cem', lastName: null }, 'Cem'],
])('a user with %j appears in calls as "%s"', async (names, userName) => {
  scriptBackend(() => ({ body: { id: 3, ...names, featureRights: { allowCalls: true }, token: 'of Cem' } }));
  clearToken();
  await initCalls();
  expect(identity()).toMatchObject({ userName });
});

it('requests the microphone at each start until it is granted, and then once a month', async () => {
  const asked: number[] = [];
  for (const [day, answer] of [
    [0, 'denied'],
    [1, 'granted'],
    [2, 'denied'],
    [40, 'granted'],
    // The clock was ahead, and is right again.
    [3, 'granted'],
    [4, 'denied'],
  ] as const) {
    jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2030, 0, 1 + day));
    jest.spyOn(microphone, 'requestPermission').mockImplementation(async () => {
      asked.push(day);
      return answer;
    });
    await requestMicrophoneEarly();
  }
  jest.restoreAllMocks();
  expect(asked).toEqual([0, 1, 40, 3]);
});
