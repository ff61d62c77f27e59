import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n/translate';
import { links } from '@/platform/links';

export const isWebAddress = (address?: string | null): address is string =>
  /^https?:\/\/[^\s/?#]/i.test(address ?? '');

/**
 * Hands a web address to the browser, or to the app that claims it, and says so when that fails. Any other kind of
 * address could make another app act, and is not opened.
 */
export async function openOutside(address?: string | null): Promise<void> {
  const trimmed = address?.trim();
  try {
    if (!isWebAddress(trimmed)) throw new Error('Not a web address');
    // Android matches a scheme in lower case only.
    await links.open(trimmed.replace(/^https?/i, (scheme) => scheme.toLowerCase()));
  } catch {
    showToastMessage({ type: 'error', title: translate('common:commonToastsErrors.linkNotOpened') });
  }
}
