import { extendDevice, type VirtualDevice } from '../virtualDevice';
import type { Analytics } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The events, user ids and user properties that were sent, the newest last. */
    readonly analytics: { name: string; params: Record<string, unknown> }[];
  }
}

const analyticsLog: VirtualDevice['analytics'][number][] = [];

extendDevice({ analytics: analyticsLog });

const log = async (name: string, params: Record<string, unknown> = {}) => {
  analyticsLog.push({ name, params });
};

export const analytics: Analytics = {
  collect: async () => {},
  logEvent: log,
  logScreenView: (name) => log('screen_view', { screen_name: name, screen_class: name }),
  setUserId: (id) => log('user_id', { id }),
  setUserProperties: (properties) => log('user_properties', properties),
};
