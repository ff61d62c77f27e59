import { ThemeProvider } from '@shopify/restyle';
import { act, cleanup, render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { env } from '@/core/env';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearToken } from '@/core/stores/auth';
import { appState } from '@/platform/app-state';
import { lightTheme } from '@/ui/theme';
import { obtainClient, releaseClient } from '../service/callClient';
import { takePendingCall } from '../service/pendingCall';
import { RingingCallHandler } from './RingingCallHandler';

const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

Object.assign(env, { CALL_SERVICE_KEY: 'key' });
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  jest.restoreAllMocks();
  device.background();
  cleanup();
  device.foreground();
  await releaseClient();
  jest.useRealTimers();
});

/** What `plugins/withOwnActivity.ts` reports while Android replaces the activity. */
const replaced = () => jest.spyOn(appState, 'current', 'get').mockReturnValue('inactive');

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it.each<[string, number, (close: () => void, open: () => void) => unknown, string, string[]]>([
  [
    'goes on when Android replaces the activity',
    60_000,
    (close, open) => [replaced(), close(), open()],
    'joined',
    [],
  ],
  ['goes on when the new activity appears first', 60_000, (close, open) => [open(), close()], 'joined', []],
  ['ends with the other side', 1, () => act(() => device.calls.end()), 'left', ['endedAt']],
  ['ends when its screen does not return', 20_000, (close) => close(), 'left', ['endedAt']],
  [
    'ends when the user leaves the app before its screen returns',
    1,
    (close) => [close(), device.background()],
    'left',
    ['endedAt'],
  ],
  ['ends at once when the app is closed', 1, (close) => [device.background(), close()], 'left', ['endedAt']],
  ['ends unreported when the session ends', 1, (close) => [clearToken(), close()], 'left', []],
])('a call %s', async (_, afterMs, change, phase, reports) => {
  const requests = scriptBackend(() => ({}));
  const client = await obtainClient({ id: '71', token: 'of Carla' }, () => true);
  if (!client) throw new Error('There is no client');
  const open = () =>
    render(
      <SafeAreaProvider initialMetrics={METRICS}>
        <ThemeProvider theme={lightTheme}>
          <RingingCallHandler client={client} />
        </ThemeProvider>
      </SafeAreaProvider>,
    );
  const { unmount } = open();
  act(() => device.calls.ring());
  act(() => device.calls.answer());
  await pass(1000);
  change(unmount, open);
  await pass(afterMs);
  expect(device.calls.placed.at(-1)?.phase).toBe(phase);
  // The splash screen does not keep a user waiting who is in a call.
  expect(takePendingCall()).toBe(phase === 'joined');
  expect(requests.map(({ body }) => Object.keys(body as object)[1])).toEqual([
    'createdAt',
    'startedAt',
    ...reports,
  ]);
});
