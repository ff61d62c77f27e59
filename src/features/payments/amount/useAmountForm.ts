import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { type FinancialUnit, isPsp } from '@/core/utils';
import type { Payment } from '../payment';
import type { FieldsForm } from '../providers/FieldInputs';
import { listsWithTerms, readFields } from '../providers/readFields';
import type { AmountProps, PaymentSystemMethod } from '../providers/steps';
import { isServerDown } from '../units';
import { withoutMissingRate } from '../useConversionRate';
import { usePaymentTerms } from '../usePaymentTerms';
import type { Entries } from './entries';

export interface AmountStepProps extends AmountProps {
  slots: PaymentSystemMethod['SpecifyAmount'];
  entries: Entries;
  setEntries: Dispatch<SetStateAction<Entries>>;
  onUnitSelect: (unit: FinancialUnit) => void;
  onStep: (step: 'method' | 'amount') => void;
  onNext: (payment: Payment) => void;
}

const AMOUNT = 'amountFrom';

/**
 * The logic that deposits and withdrawals share. Rates, limits, balances and lists change without user input, so the
 * validation result is never stored but derived on every render.
 */
export function useAmountForm({
  paymentType,
  paymentMethod,
  unit,
  slots,
  entries,
  setEntries,
}: AmountStepProps) {
  const { amount, values } = entries;
  const [touched, setTouched] = useState<readonly string[]>([]);
  const [isHeldByAlert, setContinueButtonDisabled] = useState(false);
  const touch = (...names: string[]) => setTouched((before) => [...new Set([...before, ...names])]);
  const enter = (change: Partial<Entries>) => setEntries((before) => ({ ...before, ...change }));

  const psp = isPsp(paymentMethod) ? paymentMethod : undefined;
  // biome-ignore lint/correctness/useHookAtTopLevel: the method does not change while the step is mounted
  const fields = psp ? slots.useFields({ paymentType, psp, unit, amount, values }) : [];
  const reading = readFields(fields, values);

  const named = reading.currency;
  useEffect(() => {
    if (named) setEntries((before) => ({ ...before, currency: named }));
  }, [named, setEntries]);

  const slotProps = { paymentType, paymentMethod, unit };
  const { terms, isRateKnown, termsQueries } = usePaymentTerms(
    slotProps,
    named || entries.currency,
    reading.rates,
  );
  // A local depositor has rates of their own, which count once the user has chosen one.
  const isRateToCome = fields.some(
    (field) => field.kind === 'choice' && field.terms && !reading.chosen[field.name],
  );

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

  /**
   * `refusal` is the error from the limits for a deposit or a withdrawal. No error is shown until `isKnown`, because
   * rates and limits may still be loading.
   */
  function judge(refusal: string | undefined, isKnown: boolean) {
    const error = isKnown ? (refusal ?? slots.amountValidationEffect?.(amount ?? 0)) : undefined;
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

  const createPayment = (result: Pick<Payment, 'formData' | 'paymentData' | 'bonus'>): Payment => {
    const { rows, chosen } = reading;
    return { ...slotProps, ...result, rows, chosen, rate: terms.rate, madeAt: Date.now(), entries };
  };

  return {
    reading,
    fieldsForm,
    terms,
    isRateKnown,
    termsQueries: [
      ...(isRateToCome ? withoutMissingRate(termsQueries) : termsQueries),
      ...listsWithTerms(fields),
    ],
    slotProps,
    enter,
    judge,
    createPayment,
    setContinueButtonDisabled,
  };
}
