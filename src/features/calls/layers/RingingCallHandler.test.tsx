import { ThemeProvider } from '@shopify/restyle';
import { act, render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { env } from '@/core/env';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearToken } from '@/core/stores/auth';
import { lightTheme } from '@/ui/theme';
import { obtainClient, releaseClient } from '../service/callClient';
import { RingingCallHandler } from './RingingCallHandler';

const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

Object.assign(env, { CALL_SERVICE_KEY: 'key' });
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  device.foreground();
  await releaseClient();
  jest.useRealTimers();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it.each<[string, number, (close: () => void, open: () => void) => unknown, string, string[]]>([
  ['goes on when Android replaces the activity', 60_000, (close, open) => [close(), open()], 'joined', []],
  ['goes on when the new activity appears first', 60_000, (close, open) => [open(), close()], 'joined', []],
  ['ends when its screen does not return', 20_000, (close) => close(), 'left', ['endedAt']],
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
  expect(requests.map(({ body }) => Object.keys(body as object)[1])).toEqual([
    'createdAt',
    'startedAt',
    ...reports,
  ]);
});
