import Decimal from 'decimal.js';
import type { CtStrategyFees, DbCtInvestorWithdrawalPolicyEnumOptions } from '@/api';
import { formatMoney } from '@/core/utils';
import { translate } from '@/i18n';

/** A filter is sent once it has stood still for so many ms. */
export const FILTER_DELAY = 500;

export const wholeUsd = (amount: number) => formatMoney(amount, { currency: 'USD', maxFractionDigits: 0 });

export const growthText = (percent: number) => `${percent > 0 ? '+' : ''}${percent}%`;

export function withdrawalPolicyText(policy: DbCtInvestorWithdrawalPolicyEnumOptions | undefined) {
  if (policy === 'noLimit') return translate('copyTrading:strategyDetails.no_limit');
  if (policy === 'onlyProfit') return translate('copyTrading:strategyDetails.only_profit');
  return translate('copyTrading:strategyDetails.none');
}

/** Each fee, and behind it the share of it that goes to the agent. */
export function feeTexts({ performanceFee, subscriptionFee, entryFee }: CtStrategyFees, dollars = wholeUsd) {
  const entry = entryFee.type === 'percentage' ? `${entryFee.amount}%` : dollars(entryFee.amount);
  return {
    performance: `${performanceFee.percentage}% / ${performanceFee.partnerShareInPercentage}%`,
    subscription: `${dollars(subscriptionFee.amountInUsd)} / ${subscriptionFee.partnerShareInPercentage}%`,
    entry: `${entry} / ${entryFee.partnerShareInPercentage}%`,
  };
}

/** The three fees as figures of a card. */
export function feeFigures(fees: CtStrategyFees, dollars = wholeUsd) {
  const { performance, subscription, entry } = feeTexts(fees, dollars);
  return [
    { title: translate('copyTrading:strategyDetails.perf_fee'), value: performance },
    { title: translate('copyTrading:strategyDetails.subscription_fee'), value: subscription },
    { title: translate('copyTrading:strategyDetails.entry_fee'), value: entry },
  ];
}

/** What is left of a fee to the manager once the agent has had their part; unknown when either is. */
export const managersPart = (fee: number, agentsPart: number) =>
  new Decimal(fee ?? Number.NaN).minus(agentsPart ?? Number.NaN).toNumber();
