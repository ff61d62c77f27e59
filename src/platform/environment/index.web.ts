import type { Environment } from './types';

declare global {
  /** The preview's server writes this into the page, before the bundle. */
  var settings: Record<string, string | undefined> | undefined;
}

/** The preview's backend has the same origin as the page. */
const defaults: Record<string, string | undefined> = { API_URL: location.origin };

export const environment: Environment = { read: (name) => globalThis.settings?.[name] ?? defaults[name] };
