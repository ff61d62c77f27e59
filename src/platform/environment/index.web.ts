import type { Environment } from './types';

declare global {
  /** Put into the page by the preview's server, before the bundle. */
  var settings: Record<string, string | undefined> | undefined;
}

/** The preview's backend answers where the page came from. */
const defaults: Record<string, string | undefined> = { API_URL: location.origin };

export const environment: Environment = { read: (name) => globalThis.settings?.[name] ?? defaults[name] };
