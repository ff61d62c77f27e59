import type { PspDepositAnswer } from '@/api';
import { getUnitCurrency, isPsp } from '@/core/utils';
import { logPayment } from '../logPayment';
import type { MoneyRequest, PaymentSystemMethod, SummaryProps } from '../providers/steps';
import { deposit } from '../requests';

/** Only for the `perform` of a request, because nothing here keeps a deposit from being sent twice. */
export async function sendDeposit({
  unit,
  paymentMethod,
  formData,
  paymentData,
}: SummaryProps): Promise<PspDepositAnswer> {
  const response = await deposit(unit, paymentMethod, formData);
  logPayment('deposit', 'proceed_payment', paymentMethod, {
    amount: paymentData.convertedAmount,
    currency_custom: getUnitCurrency(unit),
  });
  return response || {};
}

/** The deposit of all providers without a request of their own. It leads to the provider's page or to the result. */
export function depositRequest(
  summary: SummaryProps,
  { PaymentSummary: slots, Complete }: PaymentSystemMethod,
): MoneyRequest {
  const { paymentMethod, finish, openPage, endInDoubt } = summary;
  const pageFor = (response: PspDepositAnswer) =>
    isPsp(paymentMethod) && slots.redirect?.(response, paymentMethod);
  const canBePaid = (response: PspDepositAnswer) => !slots.paidBy || !!slots.paidBy(response);

  return {
    perform: () => sendDeposit(summary),
    onResponse: (response) => {
      const page = pageFor(response);
      if (page) openPage(page);
      else if (canBePaid(response)) finish({ status: 'success', data: response });
      else endInDoubt('Nothing to pay by');
    },
    isUnfinished: (response) => Complete.tellsHowToPay || !!pageFor(response) || !canBePaid(response),
  };
}
