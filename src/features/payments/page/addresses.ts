import { env } from '@/core/env';
import type { PaymentRedirect } from '@/core/navigation/params';
import { API_URL, isWebAddress } from '@/core/utils';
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

/** The only addresses that a page may open in another app. */
export const isForAnotherApp = (address: string) =>
  /^ipn:\/\//i.test(address) || isOn(address, ...env.APP_STORE_HOSTS);

/** Does nothing if no app can open the address. */
export const handOver = (address: string) => links.open(address).catch(() => {});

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
