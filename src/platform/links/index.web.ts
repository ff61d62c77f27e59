import { extendDevice } from '../virtualDevice';
import type { Links } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Starts the app from a link. */
    launch(url: string): void;
    /** Sends a link to the running app. */
    link(url: string): void;
    /** The addresses that were passed to other apps, the newest last. */
    readonly opened: string[];
    /** URL schemes that no app on this phone opens, for example "metatrader5:". */
    missingApps: string[];
  }
}

const APP_SCHEME = 'brimora:';
const LAUNCH_KEY = 'device:launch';
const listeners = new Set<(url: string) => void>();
const opened: string[] = [];

const launchUrl = sessionStorage.getItem(LAUNCH_KEY);
sessionStorage.removeItem(LAUNCH_KEY);

function link(url: string) {
  for (const listener of listeners) listener(url);
}

extendDevice({
  launch: (url) => {
    sessionStorage.setItem(LAUNCH_KEY, url);
    location.reload();
  },
  link,
  opened,
  missingApps: [],
});

export const links: Links = {
  initial: async () => launchUrl,
  listen: (onLink) => {
    listeners.add(onLink);
    return () => listeners.delete(onLink);
  },
  canOpen: async (url) => !globalThis.device.missingApps.includes(new URL(url).protocol),
  open: async (url) => {
    const { protocol } = new URL(url);
    if (globalThis.device.missingApps.includes(protocol)) throw new Error(`No app opens ${protocol}`);
    if (protocol === APP_SCHEME) return link(url);
    opened.push(url);
    if (protocol === 'https:' || protocol === 'http:') window.open(url, '_blank', 'noopener');
  },
};
