import { env } from '@/core/env';
import type { PaymentRedirect } from '@/core/navigation/params';
import { API_URL, isWebAddress } from '@/core/utils';
import { links } from '@/platform/links';

/** Takes a bare host too, as the settings and the person's record give them. */
function hostOf(address: string): string {
  try {
    return new URL(address.includes('://') ? address : `https://${address}`).hostname.toLowerCase();
  } catch {
    return '';
  }
}

/** By the address's host, subdomains included. What its path or query holds is anybody's to choose. */
export function isOn(address: string, ...sites: (string | null | undefined)[]): boolean {
  const host = isWebAddress(address) && hostOf(address);
  const hosts = sites.map((site) => site && hostOf(site));
  return !!host && hosts.some((site) => site && (host === site || host.endsWith(`.${site}`)));
}

/** The only addresses that a page may hand to the phone. */
export const isForAnotherApp = (address: string) =>
  /^ipn:\/\//i.test(address) || isOn(address, ...env.APP_STORE_HOSTS);

/** Where no app opens the address, nothing happens. */
export const handOver = (address: string) => links.open(address).catch(() => {});

export const staysInPage = (address: string) =>
  !isForAnotherApp(address) && (address.startsWith('about:') || isWebAddress(address));

/** The provider has sent the person back to one of our sites, and not merely through one. */
export const isReturn = (address: string, domain?: string) =>
  isOn(address, env.SUPPORT_HOST) ||
  (isOn(address, domain, API_URL) && !/redirect|payment-processing/.test(address));

export const canBeOpened = ({ url, redirectType, customFormHtml }: PaymentRedirect) =>
  isWebAddress(url) || isForAnotherApp(url) || (!url && redirectType !== 'url' && !!customFormHtml);
