import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { type FinancialUnit, getUnitCurrency, isPsp, type Photo } from '@/core/utils';
import { currencyOf } from '../amounts';
import type { BonusChoice } from '../bonus/bonusRules';
import type { FieldsForm } from '../providers/FieldInputs';
import { readFields, type Values } from '../providers/readFields';
import type { AmountProps, Payment, SpecifyAmountScreenStrategy } from '../providers/strategies';
import { isServerDown } from '../units';
import { useConversionRate } from '../useConversionRate';

/** What the person has put into the amount step. The wizard keeps it for the way back from the summary. */
export interface Entries {
  amount: number | null;
  values: Values;
  /** The one that a provider's field named last: it holds until one names another. */
  currency?: string;
  bonusChoice?: BonusChoice;
  statement?: Photo;
}

export const NO_ENTRIES: Entries = { amount: null, values: {} };

export interface AmountStepProps extends AmountProps {
  strategy: SpecifyAmountScreenStrategy;
  entries: Entries;
  setEntries: Dispatch<SetStateAction<Entries>>;
  onUnitSelect: (unit: FinancialUnit) => void;
  onStep: (step: 'method' | 'amount') => void;
  onNext: (payment: Payment) => void;
}

const AMOUNT = 'amountFrom';

/**
 * What both directions share. Rates, limits, balances and lists change without a keystroke, so no verdict is
 * kept: each drawing works out anew what may be sent.
 */
export function useAmountForm({
  paymentType,
  paymentMethod,
  unit,
  strategy,
  entries,
  setEntries,
}: AmountStepProps) {
  const { amount, values } = entries;
  const [touched, setTouched] = useState<readonly string[]>([]);
  const [isHeldByAlert, setContinueButtonDisabled] = useState(false);
  const touch = (...names: string[]) => setTouched((before) => [...new Set([...before, ...names])]);
  const enter = (change: Partial<Entries>) => setEntries((before) => ({ ...before, ...change }));

  const psp = isPsp(paymentMethod) ? paymentMethod : undefined;
  // biome-ignore lint/correctness/useHookAtTopLevel: the method stays the same for as long as the step is shown
  const fields = psp ? strategy.useFields({ paymentType, psp, unit, amount, values }) : [];
  const reading = readFields(fields, values);

  const named = reading.currency;
  useEffect(() => {
    if (named) setEntries((before) => ({ ...before, currency: named }));
  }, [named, setEntries]);

  const currency = currencyOf(paymentMethod, named || entries.currency);
  const unitCurrency = getUnitCurrency(unit);
  const [from, to] =
    paymentType === 'deposit' ? [currency.pspCurrency, unitCurrency] : [unitCurrency, currency.pspCurrency];
  const rate = useConversionRate(from, to, reading.rates, psp?.rates);

  const fieldsForm: FieldsForm = {
    fields,
    values,
    touch,
    change: (change) => setEntries((before) => ({ ...before, values: { ...before.values, ...change } })),
    errorOf: (name) => {
      const isPreset = fields.some((field) => 'initial' in field && field.name === name && field.initial);
      return touched.includes(name) || name in values || isPreset ? reading.errors[name] : undefined;
    },
  };

  /** `refusal` is the message of the direction's own rules. */
  function judge(refusal: string | undefined, isKnown: boolean) {
    const error = isKnown ? (refusal ?? strategy.amountValidationEffect?.(amount ?? 0)) : undefined;
    return {
      canContinue: isKnown && !error && reading.isValid && !isServerDown(unit) && !isHeldByAlert,
      amountInput: {
        value: amount,
        error: amount !== null || touched.includes(AMOUNT) ? error : undefined,
        onBlur: () => touch(AMOUNT),
        onChange: (value: number | null) => {
          touch(AMOUNT);
          enter({ amount: value });
        },
      },
    };
  }

  return {
    reading,
    fieldsForm,
    rate,
    terms: { unit, currency, rate: rate.data ?? 0 },
    slot: { paymentType, paymentMethod, unit },
    enter,
    judge,
    setContinueButtonDisabled,
  };
}
