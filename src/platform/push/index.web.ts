import { extendDevice, type VirtualDevice } from '../virtualDevice';
import type { Push } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    readonly push: {
      /** The user presses a message. */
      click(message: { url: string }): void;
      /** Setting this changes the permission, as the user can in the system's settings. */
      permission: 'granted' | 'denied';
      /** The id of our user whose messages reach this phone, and the tags that the app has set. */
      externalId: string | null;
      readonly tags: Record<string, string>;
      /** The language of the messages, once the app has set it. */
      language?: string;
      /** The ids from the push service. `null` until it has returned them. */
      subscriptionId: string | null;
      userId: string | null;
    };
  }
}

let started = false;
const PERMISSION_KEY = 'device:push-permission';
/** The system keeps this permission, so a restart of the app does not change it. */
let permission: 'granted' | 'denied' = sessionStorage.getItem(PERMISSION_KEY) ? 'granted' : 'denied';
const clickHandlers = new Set<(url: string) => void>();
const permissionHandlers = new Set<(granted: boolean) => void>();

const service: VirtualDevice['push'] = {
  click: ({ url }) => {
    for (const handler of clickHandlers) handler(url);
  },
  get permission() {
    return permission;
  },
  set permission(next) {
    if (next === permission) return;
    permission = next;
    if (next === 'granted') sessionStorage.setItem(PERMISSION_KEY, next);
    else sessionStorage.removeItem(PERMISSION_KEY);
    for (const handler of permissionHandlers) handler(next === 'granted');
  },
  externalId: null,
  tags: {},
  subscriptionId: 'preview-subscription',
  userId: 'preview-push-user',
};

extendDevice({ push: service });

export const push: Push = {
  start: () => {
    started = true;
  },
  requestPermission: async () => {
    if (started) service.permission = 'granted';
    return started;
  },
  subscriptionId: async () => (started ? service.subscriptionId : null),
  userId: async () => (started ? service.userId : null),
  login: (externalId) => {
    if (started) service.externalId = externalId;
  },
  logout: () => {
    service.externalId = null;
  },
  addTag: (name, value) => {
    if (started) service.tags[name] = value;
  },
  setLanguage: (code) => {
    if (started) service.language = code;
  },
  onClick: (handler) => {
    clickHandlers.add(handler);
    return () => clickHandlers.delete(handler);
  },
  onPermissionChange: (handler) => {
    permissionHandlers.add(handler);
    return () => permissionHandlers.delete(handler);
  },
};
