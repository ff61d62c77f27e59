import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n/translate';
import { links } from '@/platform/links';

export const isWebAddress = (address?: string | null): address is string =>
  /^https?:\/\/[^\s/?#]/i.test(address ?? '');

/**
 * Opens a web address in the browser, or in the app that claims it, and shows a toast if that fails. Other kinds of
 * addresses are refused, because they could make another app act.
 */
export async function openOutside(address?: string | null): Promise<void> {
  const trimmed = address?.trim();
  try {
    if (!isWebAddress(trimmed)) throw new Error('Not a web address');
    // Android only recognises schemes in lower case.
    await links.open(trimmed.replace(/^https?/i, (scheme) => scheme.toLowerCase()));
  } catch {
    showToastMessage({ type: 'error', title: translate('common:commonToastsErrors.linkNotOpened') });
  }
}
