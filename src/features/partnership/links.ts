/** The addresses that lead to the partner's own web domain. */

import { escapeHtml } from '@/core/utils';

/** The referral link over https on that domain; empty while either is missing. */
export function onOwnDomain(link: string | undefined, domain: string | undefined): string {
  if (!link || !domain) return '';
  return link.replace(/^https?:\/\/[^/?#]*/, () => `https://${domain}`);
}

/** Anything more, as an "@" or a slash, could make the address lead to another host than it seems to. */
const HOST_NAME = /^[a-z\d-]+(\.[a-z\d-]+)*$/i;

/** Signs in whoever opens it, so it is never recorded, shown or copied. */
export function handOffAddress(domain: string | undefined, token: string | undefined): string | undefined {
  if (!token || !domain || !HOST_NAME.test(domain)) return undefined;
  return `https://${domain}/partnership/summary?token=${encodeURIComponent(token)}`;
}

export interface Widget {
  domain: string;
  secret: string;
  language: string;
  background: string;
}

/** The registration form as a frame within a page. Partners paste this into their sites: every letter counts. */
export function blockCode({ domain, secret, language, background }: Widget): string {
  const form = `https://${escapeHtml(domain)}/embed/register/block/${encodeURIComponent(secret)}`;
  const src = `${form}?lang=${escapeHtml(language)}&background=${background}`;
  return `<iframe src="${src}" width="100%" height="490px" title="Brimora Registration"></iframe>`;
}

/** The same form as a pop-up, which has no background. */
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
