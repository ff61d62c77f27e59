import { type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import { inTurn } from '../permissions';
import type { Push } from './types';

// react-native-onesignal 5.5 fails when called before `initialize`, and screens subscribe on their first render.
let started = false;
const clickHandlers = new Set<(url: string) => void>();
const permissionHandlers = new Set<(granted: boolean) => void>();
/** The URL of the message that started the app. OneSignal reports it before any screen listens. */
let missedClick: string | undefined;

function clicked(url: string) {
  if (clickHandlers.size === 0) missedClick = url;
  for (const handler of clickHandlers) handler(url);
}

export const push: Push = {
  start: (appId) => {
    // The app calls this again when Android has replaced the activity. A second listener would repeat each click.
    if (started) return;
    OneSignal.initialize(appId);
    started = true;
    OneSignal.Notifications.addEventListener('click', ({ result }: NotificationClickEvent) => {
      if (result.url) clicked(result.url);
    });
    OneSignal.Notifications.addEventListener('permissionChange', (granted: boolean) => {
      for (const handler of permissionHandlers) handler(granted);
    });
  },
  requestPermission: async (fallbackToSettings) =>
    started && inTurn(() => OneSignal.Notifications.requestPermission(fallbackToSettings)),
  subscriptionId: async () => (started ? OneSignal.User.pushSubscription.getIdAsync() : null),
  userId: async () => (started ? OneSignal.User.getOnesignalId() : null),
  login: (externalId) => {
    if (!started) return;
    // A session that expires does not log out its user here, so the messages may still be those of somebody else.
    OneSignal.User.getExternalId()
      .then((previous) => previous && previous !== externalId && OneSignal.Notifications.clearAll())
      .catch(() => {});
    OneSignal.login(externalId);
  },
  logout: () => {
    if (!started) return;
    OneSignal.logout();
    OneSignal.Notifications.clearAll();
  },
  addTag: (name, value) => {
    if (started) OneSignal.User.addTag(name, value);
  },
  setLanguage: (code) => {
    if (started) OneSignal.User.setLanguage(code);
  },
  onClick: (handler) => {
    clickHandlers.add(handler);
    if (missedClick) handler(missedClick);
    missedClick = undefined;
    return () => clickHandlers.delete(handler);
  },
  onPermissionChange: (handler) => {
    permissionHandlers.add(handler);
    return () => permissionHandlers.delete(handler);
  },
};
