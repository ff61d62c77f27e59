import { universalLinksPrefixes } from '@/core/stores/deeplinks';

const APP_SCHEME = 'brimora:/';

/** The path of a link into the app. What follows it is for the web area, and no parameter of a screen. */
export function pathOf(url: string): string | undefined {
  for (const prefix of [APP_SCHEME, ...universalLinksPrefixes]) {
    const rest = url.startsWith(prefix) ? url.slice(prefix.length) : '';
    if (rest.startsWith('/')) return rest.replace(/[?#].*$/s, '');
  }
  return undefined;
}
