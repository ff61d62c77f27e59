/** Addresses on the partner's own web domain. */

import { escapeHtml } from '@/core/utils';

/**
 * Returns the referral link with https and `domain` as its host, or an empty string if either argument is missing.
 */
export function onOwnDomain(link: string | undefined, domain: string | undefined): string {
  if (!link || !domain) return '';
  return link.replace(/^https?:\/\/[^/?#]*/, () => `https://${domain}`);
}

/**
 * Only plain host names are allowed. An "@" or a slash, for example, could make the address lead to another host than
 * it seems to.
 */
const HOST_NAME = /^[a-z\d-]+(\.[a-z\d-]+)*$/i;

/** Returns an address that signs in everybody who opens it. It must never be logged, shown or copied. */
export function handOffAddress(domain: string | undefined, token: string | undefined): string | undefined {
  if (!token || !domain || !HOST_NAME.test(domain)) return undefined;
  return `https://${domain}/partnership/summary?token=${encodeURIComponent(token)}`;
}

interface Widget {
  domain: string;
  secret: string;
  language: string;
  background: string;
}

/**
 * The code that embeds the registration form in a page. Partners paste it into their websites, so every character
 * counts.
 */
export function blockCode({ domain, secret, language, background }: Widget): string {
  const form = `https://${escapeHtml(domain)}/embed/register/block/${encodeURIComponent(secret)}`;
  const src = `${form}?lang=${escapeHtml(language)}&background=${background}`;
  return `<iframe src="${src}" width="100%" height="490px" title="Brimora Registration"></iframe>`;
}

/** The code that shows the same form as a pop-up, which has no background to choose. */
export function modalCode({ domain, secret, language }: Widget): string {
  const site = `https://${escapeHtml(domain)}/`;
  const attributes = [
    `src="${site}embed/scripts/register.js?v=1"`,
    `data-form-language="${escapeHtml(language)}"`,
    `data-form-domain="${site}"`,
    `data-form-script="${encodeURIComponent(secret)}"`,
  ];
  return `<script ${attributes.join(' ')}></script>`;
}
