import type { BonusProgram } from '@/api';
import { useParams } from '@/core/hooks';
import { type FinancialUnit, isAccount, isPsp, isStrategy } from '@/core/utils';
import { depositFigures, withdrawalFigures } from '../amounts';
import { getBonusCredit } from '../bonus/bonusRules';
import { useAvailableBonuses } from '../bonus/DepositBonusBlock';
import { isOffered } from '../method/offers';
import type { Payment } from '../payment';
import { hasLostChoice, listsWithTerms, optionOf } from '../providers/readFields';
import type { PaymentSystemMethod } from '../providers/steps';
import { useFreshUnit } from '../units';
import { usePaymentTerms } from '../usePaymentTerms';

const TEN_MINUTES = 600_000;

/**
 * Rates move all the time, and with them some fees and the amounts of some bonuses. If every small difference counted,
 * such a payment could never be sent.
 */
const isNoticeable = (latest: number, agreed: number) => Math.abs(latest / agreed - 1) > 0.005;

/** Compares the terms of a bonus that the amount step shows for a deposit of this amount. */
export const hasNewBonusTerms = (amount: number, latest: BonusProgram, agreed: BonusProgram) =>
  latest.durationDays !== agreed.durationDays ||
  latest.leverage !== agreed.leverage ||
  isNoticeable(getBonusCredit(amount, latest), getBonusCredit(amount, agreed)) ||
  isNoticeable(latest.workOffAmountPerLot ?? 0, agreed.workOffAmountPerLot ?? 0);

/** The terms of a strategy that only the sheet before the payment shows. */
const termsInSheet = (unit?: FinancialUnit) =>
  unit && isStrategy(unit) ? `${unit.params.performanceFee.percentage} ${unit.withdrawalPolicy}` : undefined;

/**
 * Whether a payment may still be sent as the user sees it on the summary, or has to be looked at again. The reason can
 * be that its method, fees, rate or bonus have changed, that something selected for it is no longer offered, or that it
 * is too old. The summary's buttons wait for `termsQueries`.
 */
export function useAgreement(payment: Payment, { useFields }: PaymentSystemMethod['SpecifyAmount']) {
  const { paymentType, formData, paymentData, bonus, rate, madeAt, entries, chosen } = payment;
  const { unit: unitInSheet } = useParams('Payment');
  const unit = useFreshUnit(payment.unit) ?? payment.unit;
  const latest = useFreshUnit(payment.paymentMethod);
  const offered = latest && isOffered(latest, paymentType, unit) ? latest : undefined;
  const paymentMethod = offered ?? payment.paymentMethod;
  const psp = isPsp(paymentMethod) ? paymentMethod : undefined;
  // biome-ignore lint/correctness/useHookAtTopLevel: the method does not change while the summary is mounted
  const fields = psp ? useFields({ paymentType, psp, unit, ...entries }) : [];
  // A local depositor has their own rates. They still apply if the latest list does not contain the depositor.
  const rates = fields.flatMap((field) => {
    if (field.kind !== 'choice') return [];
    const option = optionOf(field, entries.values) ?? chosen[field.name];
    return (option && field.terms?.(option).rates) ?? [];
  });
  const current = usePaymentTerms({ paymentType, paymentMethod, unit }, formData.pspCurrency, rates);
  const bonuses = useAvailableBonuses(bonus && isAccount(unit) ? unit : undefined);

  function hasChanged() {
    if (!offered || fields.some((field) => hasLostChoice(field, entries.values))) return true;
    const calculate = paymentType === 'deposit' ? depositFigures : withdrawalFigures;
    const { fees } = calculate(formData.amountFrom, { ...current.terms, rate });
    if (isNoticeable(fees, paymentData.fees)) return true;
    if (current.isRateKnown && isNoticeable(current.terms.rate, rate)) return true;
    if (!bonus || !bonuses.data) return false;
    const latestBonus = bonuses.data.find(({ id }) => id === bonus.id);
    return !latestBonus || hasNewBonusTerms(paymentData.netAmount, latestBonus, bonus);
  }

  return {
    /** The method's latest record, or the given one if the method is no longer offered. */
    paymentMethod,
    termsQueries: [...current.termsQueries, ...listsWithTerms(fields), bonuses],
    hasNewStrategyTerms: termsInSheet(unit) !== termsInSheet(unitInSheet),
    isOutdated: () => Date.now() - madeAt > TEN_MINUTES || hasChanged(),
  };
}
