import { logError } from '@/core/errors/logError';
import { translate } from '@/i18n/translate';
import { clipboard } from '@/platform/clipboard';
import { haptics } from '@/platform/haptics';
import { showToastMessage } from './showToastMessage';

/**
 * Copies a text and shows the outcome in a toast. The success toast says that `item` was copied, or it shows `title`.
 */
export async function copyText(
  text: string,
  told: { item: string } | { title: string },
  { vibrates = true } = {},
): Promise<void> {
  if (vibrates) haptics.play('notificationSuccess').catch(() => {});
  try {
    await clipboard.copy(text);
    const title = 'title' in told ? told.title : translate('common:item_copied_successfully', told);
    showToastMessage({ type: 'success', title });
  } catch (error) {
    logError({ namespace: 'copyText', errorObject: error });
    showToastMessage({ type: 'error', title: translate('common:commonToastsErrors.notCopied') });
  }
}
