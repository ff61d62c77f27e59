import { api, type UserInfo } from '@/api';
import { env } from '@/core/env';
import { logError, warn } from '@/core/errors/logError';
import { processError } from '@/core/notices/processError';
import { push } from '@/platform/push';

/** Without the service's id there are no push notifications. */
export const ONESIGNAL_APP_ID = env.ONESIGNAL_ID;

export async function initializePushNotifications(): Promise<void> {
  if (!ONESIGNAL_APP_ID) return;
  push.start(ONESIGNAL_APP_ID);
  if (await push.canAskPermission()) await push.requestPermission(false);
}

type PushUser = Pick<UserInfo, 'id' | 'email' | 'preRegistration'>;

async function register(user: PushUser, subscriptionId: string, oneSignalId: string): Promise<void> {
  const answer = await api.user.onesignal.user.getByOneSignalId(oneSignalId);
  if (!answer) return;
  if (answer.isExisting) {
    push.login(String(user.id));
    push.addTag('email', user.email);
    return;
  }
  // The backend knows this phone from now on; the next sign-in logs it in.
  await api.user.onesignal.user.create({ subscriptionId, notificationType: 'isAndroidPush' });
}

/** Makes the backend and the push service agree on who gets the messages of this phone. Never fails. */
export async function userOnesignalSubscribe(user: PushUser): Promise<void> {
  if (user.preRegistration) return;
  try {
    const subscriptionId = await push.subscriptionId();
    const userId = subscriptionId && (await push.userId());
    if (!subscriptionId || !userId) return;
    await register(user, subscriptionId, userId).catch((error) =>
      warn('The push registration failed:', error),
    );
  } catch (error) {
    processError(error);
    logError({ namespace: 'Onesignal Subscription', errorObject: error });
  }
}
