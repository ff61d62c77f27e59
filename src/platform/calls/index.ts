import notifee, { AuthorizationStatus, type Event, EventType } from '@notifee/react-native';
import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import { hasFirebase } from '../firebase';
import { askPermission, inTurn } from '../permissions';
import { callIdOf, fullIdOf } from './callIds';
import type { AppMinimize, CallPushConfig, CallPushes, CallService, RingtonePlayer } from './types';

export type * from './types';

let pushConfig: CallPushConfig | undefined;
let loaded: typeof import('./service') | undefined;

/** Loads the call service's library on first use: it has over a megabyte of code, which most starts never need. */
function service() {
  if (!loaded) {
    const { URL, URLSearchParams } = globalThis;
    loaded = require('./service') as typeof import('./service');
    // video-react-native-sdk 1.31 replaces both classes for the whole app, and its `URL` keeps capitals in a host
    // name. So the original classes are restored.
    Object.assign(globalThis, { URL, URLSearchParams });
    if (pushConfig) loaded.setPushConfig(pushConfig);
  }
  return loaded;
}

/** Earlier versions of Android let every app use a wireless headset. */
const ANDROID_12 = 31;

export const callService: CallService = {
  connect: (given) => service().connect(given),
  setSpeaker: (on) => void service().setSpeaker(on),
  requestHeadset: async () => {
    if (Number(Platform.Version) >= ANDROID_12) await askPermission('android.permission.BLUETOOTH_CONNECT');
  },
  get ClientScope() {
    return service().ClientScope;
  },
  get CallScope() {
    return service().CallScope;
  },
  get Video() {
    return service().Video;
  },
};

/** The call service's library has the same check, but calling it would load the library for every other push. */
const isOfCalls = (data?: { sender?: unknown }) => data?.sender === 'stream.video';

export const callPushes: CallPushes = {
  configure: (config) => {
    pushConfig = config;
  },
  listen: (onPush) => {
    const take = async ({ data }: RemoteMessage) => {
      if (!isOfCalls(data)) return;
      await onPush({
        type: String(data?.type),
        callId: callIdOf(String(data?.call_cid ?? '')),
        receiverId: data?.receiver_id ? String(data.receiver_id) : undefined,
        handle: () => service().handlePush(data),
      });
    };
    // Without Firebase there are no pushes, and calls ring only while the app is open.
    if (hasFirebase()) {
      setBackgroundMessageHandler(getMessaging(), take);
      onMessage(getMessaging(), take);
    }

    const pass = (isBackground: boolean) => async (event: Event) => {
      // The client already has the call from the push. video-react-native-sdk 1.31 would keep this event and bring
      // the call back when the app is next opened.
      if (event.type === EventType.DELIVERED) return;
      if (isOfCalls(event.detail.notification?.data)) await service().handleEvent({ event, isBackground });
    };
    notifee.onBackgroundEvent(pass(true));
    notifee.onForegroundEvent(pass(false));
  },
  requestPermission: async () => {
    const { authorizationStatus } = await notifee.getNotificationSettings();
    if (authorizationStatus !== AuthorizationStatus.AUTHORIZED)
      await inTurn(() => notifee.requestPermission());
  },
  token: async () => (hasFirebase() ? getToken(getMessaging()) : undefined),
  onTokenChange: (listener) => (hasFirebase() ? onTokenRefresh(getMessaging(), listener) : () => {}),
  cancelNotification: (callId) => notifee.cancelDisplayedNotification(fullIdOf(callId)),
  cancelAllNotifications: async () => {
    // `stopForegroundService` rejects when no service is running.
    await notifee.stopForegroundService().catch(() => {});
    // Without ids, notifee 9.1 would also remove the messages of the push service.
    const ids = (await notifee.getDisplayedNotifications()).map(({ id = '' }) => id);
    await notifee.cancelDisplayedNotifications(ids.filter((id) => id.startsWith(fullIdOf(''))));
  },
};

// The update service may deliver this bundle to an installed app that is older than these two native modules.
const player = requireOptionalNativeModule<RingtonePlayer>('RingtonePlayer');
const minimizer = requireOptionalNativeModule<AppMinimize>('AppMinimize');

export const ringtonePlayer: RingtonePlayer = {
  playCallBeep: () => player?.playCallBeep(),
  stopCallBeep: () => player?.stopCallBeep(),
  setBeepSpeakerOn: (on) => player?.setBeepSpeakerOn(on),
};

export const appMinimize: AppMinimize = { minimize: () => minimizer?.minimize() };
