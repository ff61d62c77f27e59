import type { PspDepositAnswer } from '@/api';
import { getUnitCurrency, isPsp } from '@/core/utils';
import { logPayment } from '../logPayment';
import type { MoneyRequest, PaymentSystemMethod, Reactions, SummaryProps } from '../providers/steps';
import { deposit } from '../requests';

/** Sends nothing itself. The summary's `send` performs the request. */
export const depositRequest = (
  { unit, paymentMethod, formData, paymentData }: SummaryProps,
  reactions: Reactions,
): MoneyRequest => ({
  ...reactions,
  perform: async () => {
    const response = await deposit(unit, paymentMethod, formData);
    logPayment('deposit', 'proceed_payment', paymentMethod, {
      amount: paymentData.convertedAmount,
      currency_custom: getUnitCurrency(unit),
    });
    return response || {};
  },
});

/** A deposit continues on the provider's page or with the result, unless its provider has a request of its own. */
export function depositReactions(
  { paymentMethod, finish, openPage, endInDoubt }: SummaryProps,
  { PaymentSummary: slots, Complete }: PaymentSystemMethod,
): Reactions {
  const pageFor = (response: PspDepositAnswer) =>
    isPsp(paymentMethod) && slots.redirect?.(response, paymentMethod);
  const canBePaid = (response: PspDepositAnswer) => !slots.paidBy || !!slots.paidBy(response);

  return {
    onResponse: (response) => {
      const page = pageFor(response);
      if (page) openPage(page);
      else if (canBePaid(response)) finish({ status: 'success', data: response });
      else endInDoubt('Nothing to pay by');
    },
    isUnfinished: (response) => Complete.tellsHowToPay || !!pageFor(response) || !canBePaid(response),
  };
}
