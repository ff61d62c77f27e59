import { analyticsLogEvent, isPsp } from '@/core/utils';
import type { PaymentMethod, PaymentType } from './payment';

type Action = 'select_method' | 'select_amount' | 'proceed_payment' | 'transfer_verified';

/** Payments from the wallet are not logged. */
export function logPayment(
  type: PaymentType,
  action: Action,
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
