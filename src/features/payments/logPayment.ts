import { analyticsLogEvent, isPsp } from '@/core/utils';
import type { PaymentType } from './providers/strategies';
import type { PaymentMethod } from './requests';

type Stage = 'select_method' | 'select_amount' | 'proceed_payment' | 'transfer_verified';

/** A payment from the wallet is not counted. */
export function logPayment(
  type: PaymentType,
  action: Stage,
  method: PaymentMethod,
  sum?: { amount: number; currency_custom: string },
): void {
  if (!isPsp(method)) return;
  analyticsLogEvent(type, {
    action,
    psp_category: method.category?.displayName ?? '',
    psp_name: method.displayName,
    ...sum,
  });
}
