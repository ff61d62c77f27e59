import { files } from '@/platform/files';
import { handleClearCache, useCacheClearState } from './cacheClear';

const state = () => useCacheClearState.getState();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('clears the caches, and reports the progress and the freed size', async () => {
  files.write(files.at(files.cachesFolder, 'a.txt'), 'x'.repeat(1000));
  files.write(files.at(files.documentsFolder, '.audio-cache/b.txt'), 'x'.repeat(536));
  files.write(files.at(files.documentsFolder, 'kept.txt'), 'x');
  const onSuccess = jest.fn();
  handleClearCache({ onSuccess, onError: jest.fn() });

  await jest.advanceTimersByTimeAsync(2990);
  expect(state()).toMatchObject({ clearing: true, progress: 0.9, cleared: false });
  await jest.advanceTimersByTimeAsync(20);
  expect(state()).toMatchObject({ progress: 1, cleared: false });
  await jest.advanceTimersByTimeAsync(300);
  expect(state()).toMatchObject({ clearing: false, progress: 0, cleared: true, clearedSize: '1.5 KB' });
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect([files.size(files.cachesFolder), files.size(files.documentsFolder)]).toEqual([0, 1]);
  expect(device.pictureClearings).toBe(1);
});
