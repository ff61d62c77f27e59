import { env } from '@/core/env';
import { moneyMayHaveMoved } from '@/core/hooks';
import type { PaymentRedirect } from '@/core/navigation/params';
import { API_URL, isWebAddress, showToastMessage, translate } from '@/core/utils';
import { appState } from '@/platform/app-state';
import { links } from '@/platform/links';

/** Also accepts a bare host, because the settings and the user record contain such hosts. */
function hostOf(address: string): string {
  try {
    return new URL(address.includes('://') ? address : `https://${address}`).hostname.toLowerCase();
  } catch {
    return '';
  }
}

/**
 * Compares only the host of the address, and accepts subdomains. Its path and query prove nothing, because anybody
 * can write any text into them.
 */
export function isOn(address: string, ...sites: (string | null | undefined)[]): boolean {
  const host = isWebAddress(address) && hostOf(address);
  const hosts = sites.map((site) => site && hostOf(site));
  return !!host && hosts.some((site) => site && (host === site || host.endsWith(`.${site}`)));
}

/**
 * Reads Chrome's form of a link to an app, `intent:…#Intent;scheme=…;end`. It can also name a web page for phones
 * without the app. A component or an action that it names is ignored, because it could be one that no page may start.
 */
export function readLink(address: string): { link: string; fallback?: string | null } {
  const [, rest, options] = /^intent:(.*)#Intent;(.*)$/is.exec(address) ?? [];
  if (rest === undefined || options === undefined) return { link: address };
  const named = new URLSearchParams(options.replace(/[&+]/g, encodeURIComponent).replaceAll(';', '&'));
  const scheme = named.get('scheme');
  return { link: scheme ? `${scheme}:${rest}` : rest, fallback: named.get('S.browser_fallback_url') };
}

/** Any scheme of another app, but none of this app, of the page's own content or of the phone's files. */
const APP_LINK =
  /^(?!(?:https?|about|blob|data|javascript|file|content|intent|android-app|brimora|com\.brimora\.app):)[a-z][a-z\d+.-]*:/i;

/** The only addresses that a page may open in another app: those of banks, wallets, the dialler and app stores. */
export function isForAnotherApp(address: string): boolean {
  const { link } = readLink(address);
  return APP_LINK.test(link) || isOn(link, ...env.APP_STORE_HOSTS);
}

/**
 * Opens the app for this address. If no app can open it, `openPage` gets the web page that the address names for that
 * case, and without one the user is told.
 */
export async function openApp(address: string, openPage?: (page: string) => void): Promise<void> {
  const { link, fallback } = readLink(address);
  try {
    await links.open(link);
    // The user may pay there, and then looks at the payment history.
    const stop = appState.listen((state) => {
      if (state !== 'active') return;
      stop();
      moneyMayHaveMoved();
    });
  } catch {
    if (openPage && isWebAddress(fallback)) openPage(fallback);
    else showToastMessage({ type: 'error', title: translate('common:commonToastsErrors.linkNotOpened') });
  }
}

export const staysInPage = (address: string) =>
  !isForAnotherApp(address) && (address.startsWith('about:') || isWebAddress(address));

/**
 * Whether the provider has sent the user back to one of our sites. Pages of ours that only redirect or process the
 * payment do not count.
 */
export const isReturn = (address: string, domain?: string) =>
  isOn(address, env.SUPPORT_HOST) ||
  (isOn(address, domain, API_URL) && !/redirect|payment-processing/.test(address));

export const canBeOpened = ({ url, redirectType, customFormHtml }: PaymentRedirect) =>
  isWebAddress(url) || isForAnotherApp(url) || (!url && redirectType !== 'url' && !!customFormHtml);
