import { extendDevice, type VirtualDevice } from '../virtualDevice';
import type { Push } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    readonly push: {
      /** A message is pressed. */
      click(message: { url: string }): void;
      /** May be changed, as by the person in the system's settings. */
      permission: 'granted' | 'denied';
      /** Our user whose messages reach this phone, and what the service was told of them. */
      externalId: string | null;
      readonly tags: Record<string, string>;
      /** In which messages come, once it was told. */
      language?: string;
      /** The ids that the service gave; null as long as it has not. */
      subscriptionId: string | null;
      userId: string | null;
    };
  }
}

let started = false;
const PERMISSION_KEY = 'device:push-permission';
/** The system's own: a restart of the app changes nothing about it. */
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
  canAskPermission: async () => started && permission === 'denied',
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
