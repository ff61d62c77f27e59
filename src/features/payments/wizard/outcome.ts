import { showToastMessage } from '@/core/utils';
import { translate } from '@/i18n';
import type { PaymentResponseData } from '../payment';
import { textFrom } from '../providers/fields';
import type { PaymentSystemMethod } from '../providers/steps';

/**
 * Tells the user where to look before trying again. The payment history does not contain deposits into a strategy.
 */
export const adviceFor = (isInvestment = false) =>
  translate(`common:commonToastsErrors.${isInvestment ? 'checkInvestments' : 'checkHistory'}`);

export function announce(
  response: PaymentResponseData,
  { successMessage, errorMessage }: Pick<PaymentSystemMethod['Complete'], 'successMessage' | 'errorMessage'>,
  advice: string,
) {
  if (response.status === 'success')
    return showToastMessage({ type: 'success', title: textFrom(successMessage) });
  showToastMessage({
    type: 'error',
    title: textFrom(errorMessage),
    subtitle: response.isUncertain ? advice : undefined,
  });
}

export const announceUnfinished = (advice: string) =>
  showToastMessage({ type: 'info', title: translate('payments:not_completed'), subtitle: advice });
