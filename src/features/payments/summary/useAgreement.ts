import { useNavigation } from '@react-navigation/native';
import type { BonusProgram } from '@/api';
import { areAwaited, useDepositWithdrawalHandlers, useParams } from '@/core/hooks';
import { type FinancialUnit, isAccount, isPsp, isStrategy, showToastMessage } from '@/core/utils';
import { translate } from '@/i18n';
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
export function useAgreement(
  payment: Payment,
  { useFields }: PaymentSystemMethod['SpecifyAmount'],
  toAmount: () => void,
) {
  const { paymentType, formData, paymentData, bonus, rate, madeAt, entries, chosen } = payment;
  const { unit: unitInSheet, navigatedFrom } = useParams('Payment');
  const navigation = useNavigation();
  const { check } = useDepositWithdrawalHandlers(navigatedFrom);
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

  const termsQueries = [...current.termsQueries, ...listsWithTerms(fields), bonuses];
  const hasNewStrategyTerms = termsInSheet(unit) !== termsInSheet(unitInSheet);
  const isOutdated = () => hasNewStrategyTerms || Date.now() - madeAt > TEN_MINUTES || hasChanged();

  /**
   * Leads a user who has not seen what applies now back to where it is shown: to the amount, with everything they have
   * entered, or to the strategy.
   */
  function lookAgain() {
    showToastMessage({ type: 'info', title: translate('payments:check_again') });
    if (!hasNewStrategyTerms) toAmount();
    // The second press of a double tap must not leave the strategy, too.
    else if (navigation.isFocused()) navigation.goBack();
  }

  return {
    /** The method's latest record, or the given one if the method is no longer offered. */
    paymentMethod,
    termsQueries,
    lookAgain,
    /** Calls `proceed` if the payment may be sent. If not, tells the user why, or leads back to what has changed. */
    ifAgreed(proceed: () => void) {
      // A sheet may have been open while the app was in the background. The user sees what applies now, and can press
      // again.
      if (areAwaited(...termsQueries)) return;
      const decide = () => (isOutdated() ? lookAgain() : proceed());
      // The user has already paid outside of the app, so missing rights must not hold the proof back.
      if (entries.proof) return decide();
      // The broker may have asked for documents since the wizard was opened.
      check(paymentType, { unit, successCallback: decide });
    },
  };
}
