import { env } from '@/core/env';
import { push } from '@/platform/push';

/** Without the service's id there are no push notifications. */
export async function initializePushNotifications(): Promise<void> {
  if (!env.ONESIGNAL_ID) return;
  push.start(env.ONESIGNAL_ID);
  if (await push.canAskPermission()) await push.requestPermission(false);
}
