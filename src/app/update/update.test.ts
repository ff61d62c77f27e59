import { act, renderHook } from '@testing-library/react';
import { takeKeptLink } from '@/core/links/restartApp';
import { setInitialUrl } from '@/core/stores/deeplinks';
import { isSafeSource, isVersionLower } from './checkBinaryUpdate';
import { runUpdatePolicy } from './runUpdatePolicy';
import { useInstallUpdate } from './useInstallUpdate';
import { getUpdateState, useUpdateStore } from './useUpdateStore';

test.each([
  ['2.0', '2.0.1', true],
  ['1.9.9', '1.10', true],
  ['1.2', '1.2.0', false],
  ['3.0', '2.9.9', false],
])('version %s is lower than %s: %s', (version, bound, isLower) => {
  expect(isVersionLower(version, bound)).toBe(isLower);
});

test.each([
  ['https://updates.example/app.apk', true],
  ['http://localhost:8080/app.apk', true],
  ['http://updates.example/app.apk', false],
  ['http://localhost.example/app.apk', false],
  ['', false],
])('%s is a safe source for a package: %s', (address, isSafe) => {
  expect(isSafeSource(address)).toBe(isSafe);
});

it('downloads the package once for two presses before a re-render, and again after a failure', async () => {
  const download = jest.fn().mockResolvedValue({ ok: false, status: 404 });
  globalThis.fetch = download;
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  useUpdateStore.setState({ downloadUrl: 'https://updates.example/app.apk' });
  const { result } = renderHook(useInstallUpdate);

  await act(() => Promise.all([result.current.handleUpdate(), result.current.handleUpdate()]));
  expect(download).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ percentage: null, failure: 'common:updateScreen.downloadFailed' });
  await act(result.current.handleUpdate);
  expect(download).toHaveBeenCalledTimes(2);
});

it('tells the user that the update has failed if the manifest names no package', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  useUpdateStore.setState({ downloadUrl: null });
  const { result } = renderHook(useInstallUpdate);
  await act(result.current.handleUpdate);
  expect(result.current).toMatchObject({ percentage: null, failure: 'common:updateScreen.downloadFailed' });
});

it('clears the error of the previous update check when a new one starts', async () => {
  getUpdateState().setError('No room');
  expect(getUpdateState()).toMatchObject({ phase: 'error', error: 'No room' });
  await runUpdatePolicy(new AbortController().signal);
  expect(getUpdateState()).toMatchObject({ phase: 'up-to-date', error: null });
});

describe('a new bundle', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    globalThis.device.bundle = null;
  });

  let arrive = () => {};
  const bundle = {
    isForced: false,
    download: (onProgress: (progress: number) => void) => {
      onProgress(0.425);
      return new Promise<void>((resolve) => {
        arrive = resolve;
      });
    },
  };

  it('delays the start only briefly, unless it is forced', async () => {
    const { signal } = new AbortController();
    globalThis.device.bundle = bundle;
    runUpdatePolicy(signal);
    await jest.advanceTimersByTimeAsync(5_000);
    expect(useUpdateStore.getState()).toMatchObject({ phase: 'downloading', bundleProgress: 0.425 });
    await jest.advanceTimersByTimeAsync(15_000);
    expect(useUpdateStore.getState().phase).toBe('up-to-date');

    globalThis.device.bundle = { ...bundle, isForced: true };
    runUpdatePolicy(signal);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(useUpdateStore.getState().phase).toBe('downloading');
    setInitialUrl('brimora://promotions');
    arrive();
    await jest.advanceTimersByTimeAsync(0);
    expect(useUpdateStore.getState().phase).toBe('restarting');
    expect([takeKeptLink(), takeKeptLink()]).toEqual(['brimora://promotions', undefined]);
  });

  it('restarts the app only in the foreground, because Android ignores a restart in the background', async () => {
    globalThis.device.bundle = { ...bundle, isForced: true };
    runUpdatePolicy(new AbortController().signal);
    await jest.advanceTimersByTimeAsync(0);
    globalThis.device.background();
    arrive();
    await jest.advanceTimersByTimeAsync(0);
    expect(useUpdateStore.getState().phase).toBe('downloading');
    globalThis.device.foreground();
    await jest.advanceTimersByTimeAsync(0);
    expect(useUpdateStore.getState().phase).toBe('restarting');
  });

  it('neither restarts the app nor ends the next splash if its own splash has been left', async () => {
    const left = new AbortController();
    globalThis.device.bundle = { ...bundle, isForced: true };
    runUpdatePolicy(left.signal);
    await jest.advanceTimersByTimeAsync(0);
    const arriveLate = arrive;
    left.abort();
    runUpdatePolicy(new AbortController().signal);
    await jest.advanceTimersByTimeAsync(0);
    arriveLate();
    await jest.advanceTimersByTimeAsync(0);
    expect(useUpdateStore.getState().phase).toBe('downloading');
  });
});
