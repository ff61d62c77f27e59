import { clearCurrentDeeplinkUrl, setInitialUrl } from '@/core/stores/deeplinks';
import { restart } from '@/platform/restart';
import { restartApp, takeKeptLink } from './restartApp';

it('restarts the app only in the foreground, and keeps a link that arrives until then', async () => {
  const now = jest.spyOn(restart, 'now').mockResolvedValue();
  globalThis.device.background();
  const restarted = restartApp();
  setInitialUrl('brimora://promotions');
  // The home screen follows the link immediately, but the restart closes the screen that it opens.
  clearCurrentDeeplinkUrl();
  await new Promise((resolve) => setTimeout(resolve));
  expect(now).not.toHaveBeenCalled();
  globalThis.device.foreground();
  await restarted;
  expect(now).toHaveBeenCalledTimes(1);
  expect([takeKeptLink(), takeKeptLink()]).toEqual(['brimora://promotions', undefined]);
});
