import Decimal from 'decimal.js';
import type { CtStrategyFees, DbCtInvestorWithdrawalPolicyEnumOptions } from '@/api';
import { formatMoney } from '@/core/utils';
import { translate } from '@/i18n';

/** A changed filter is sent after this many milliseconds without another change. */
export const FILTER_DEBOUNCE_MS = 500;

export const wholeUsd = (amount: number) => formatMoney(amount, { currency: 'USD', maxFractionDigits: 0 });

export const growthText = (percent: number) => `${percent > 0 ? '+' : ''}${percent}%`;

export function withdrawalPolicyText(policy: DbCtInvestorWithdrawalPolicyEnumOptions | undefined) {
  if (policy === 'noLimit') return translate('copyTrading:strategyDetails.no_limit');
  if (policy === 'onlyProfit') return translate('copyTrading:strategyDetails.only_profit');
  if (!policy || policy === 'none') return translate('copyTrading:strategyDetails.none');
  // For a policy that is added later, "None" would promise that nothing limits withdrawals.
  return translate('common:statuses.unknown');
}

/** The text of each fee, followed by the agent's share of it. */
export function feeTexts({ performanceFee, subscriptionFee, entryFee }: CtStrategyFees, dollars = wholeUsd) {
  const entry = entryFee.type === 'percentage' ? `${entryFee.amount}%` : dollars(entryFee.amount);
  return {
    performance: `${performanceFee.percentage}% / ${performanceFee.partnerShareInPercentage}%`,
    subscription: `${dollars(subscriptionFee.amountInUsd)} / ${subscriptionFee.partnerShareInPercentage}%`,
    entry: `${entry} / ${entryFee.partnerShareInPercentage}%`,
  };
}

/** The three fees as figures for a `FiguresCard`. */
export function feeFigures(fees: CtStrategyFees, dollars = wholeUsd) {
  const { performance, subscription, entry } = feeTexts(fees, dollars);
  return [
    { title: translate('copyTrading:strategyDetails.perf_fee'), value: performance },
    { title: translate('copyTrading:strategyDetails.subscription_fee'), value: subscription },
    { title: translate('copyTrading:strategyDetails.entry_fee'), value: entry },
  ];
}

/** The part of a fee that the manager keeps after the agent's share. `NaN` if either amount is missing. */
export const managersPart = (fee: number, agentsPart: number) =>
  new Decimal(fee ?? Number.NaN).minus(agentsPart ?? Number.NaN).toNumber();
