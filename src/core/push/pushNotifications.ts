import { api, type UserInfo } from '@/api';
import { env } from '@/core/env';
import { logError, warn } from '@/core/errors/logError';
import { processError } from '@/core/notices/processError';
import { push } from '@/platform/push';

/** Without this id, the app has no push notifications. */
export const ONESIGNAL_APP_ID = env.ONESIGNAL_ID;

export async function initializePushNotifications(): Promise<void> {
  if (!ONESIGNAL_APP_ID) return;
  push.start(ONESIGNAL_APP_ID);
  // OneSignal 5.5 could also tell whether the user can be asked, but says no for good once they have allowed the messages.
  // Android takes this permission back from an app that was not used for some months.
  await push.requestPermission(false);
}

type PushUser = Pick<UserInfo, 'id' | 'email' | 'preRegistration'>;

async function register(user: PushUser, subscriptionId: string, oneSignalId: string): Promise<void> {
  const response = await api.user.onesignal.user.getByOneSignalId(oneSignalId);
  if (!response) return;
  if (response.isExisting) {
    push.login(String(user.id));
    push.addTag('email', user.email);
    return;
  }
  // This only registers the phone at the backend. The next sign-in finds the phone there and logs it in to the push
  // service.
  await api.user.onesignal.user.create({ subscriptionId, notificationType: 'isAndroidPush' });
}

/**
 * Registers this phone at the backend and logs it in to the push service, so that it receives the user's messages.
 * Never rejects.
 */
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
