import { memo, useRef, useState } from 'react';
import type { Psp } from '@/api';
import { useAction } from '@/core/hooks';
import { formatWithCode, getUnitCurrency, isAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, InfoItem } from '@/ui/kit';
import { SelectUnit } from '@/ui/sheets';
import { withdrawalFigures, withdrawalRefusal } from '../amounts';
import { CurrencyInput } from '../components/CurrencyInput';
import { PaymentMediaDropzone, usePhotoField } from '../components/PaymentMediaDropzone';
import { AvailableCaption, Note, ServerDownCaption } from '../components/parts';
import { BonusCreditOutBottomSheet, DisconnectInvestorBottomSheet } from '../components/warnings';
import { logPayment } from '../logPayment';
import type { Payment } from '../payment';
import { FieldInputs } from '../providers/FieldInputs';
import { textFrom } from '../providers/fields';
import { useWithdrawalBankApprovalValidation } from '../providers/savedDetails';
import { staysConnected } from '../requests';
import { followsStrategy, holdsBonus, isServerDown } from '../units';
import { useWithdrawalLimits } from '../useWithdrawalLimits';
import { PaymentScreenContainer } from '../wizard/PaymentScreenContainer';
import { MethodRow } from '../wizard/rows';
import { type AmountStepProps, useAmountForm } from './useAmountForm';

export function SpecifyAmountWithdrawal(props: AmountStepProps & { paymentMethod: Psp }) {
  const { paymentMethod: psp, unit, slots, entries, onUnitSelect, onStep } = props;
  const { t } = useTranslation('payments');
  const warnings = useWarnings(props);
  const [isStatementMissed, setIsStatementMissed] = useState(false);

  const form = useAmountForm(props);
  const { terms, reading, slotProps } = form;
  const limits = useWithdrawalLimits(unit);
  const available = limits.availableThrough(psp.category?.displayName);

  const { pspCurrency, minWithdrawalWithBankApproval } = terms.currency;
  const paymentData = form.isRateKnown ? withdrawalFigures(entries.amount ?? 0, terms) : undefined;
  const refusal = withdrawalRefusal(entries.amount, { ...terms, available: available ?? 0 });
  const { canContinue, amountInput } = form.judge(refusal, !!paymentData && available !== undefined);
  const needsStatement = useWithdrawalBankApprovalValidation({
    psp,
    threshold: minWithdrawalWithBankApproval,
    netAmount: paymentData?.netAmount ?? 0,
    extra: reading.extra,
    validatingFields: slots.validatingFields,
  });

  // Here and not in the field, which disappears while the user edits the amount.
  const statementField = usePhotoField({
    photo: entries.statement,
    onChange: (photo) => form.enter({ statement: photo }),
  });

  const statementError =
    needsStatement && isStatementMissed && !entries.statement && !statementField.pick.isBusy
      ? t('field_errors.bank_account_statement')
      : undefined;

  function onPress() {
    const { amount, statement } = entries;
    if (!paymentData || !amount) return;
    if (needsStatement && !statement) return setIsStatementMissed(true);
    const formData = {
      amountFrom: amount,
      pspCurrency,
      ...(statement && { withdrawalApprovalDocument: statement.file }),
      extra: reading.extra,
    };
    warnings.pass(form.createPayment({ formData, paymentData }));
  }

  return (
    <PaymentScreenContainer
      stepper={{ paymentType: 'withdrawal', step: 'amount', onStep }}
      button={{
        label: textFrom(slots.continueButtonText),
        disabled: !canContinue,
        isLoading: needsStatement && statementField.pick.isBusy,
        onPress,
      }}
      termsQueries={[...form.termsQueries, ...limits.termsQueries]}
      obstacle={statementError && <Note>{statementError}</Note>}
      isSending={warnings.isBusy}
    >
      <slots.Alert {...slotProps} setContinueButtonDisabled={form.setContinueButtonDisabled} />
      <SourceUnit unit={unit} available={available} onUnitSelect={onUnitSelect} />
      <MethodRow paymentMethod={psp} />
      <CurrencyInput {...amountInput} label={t('amount_to_withdraw')} currency={getUnitCurrency(unit)} />
      <FieldInputs form={form.fieldsForm} pspId={psp.id} />
      {needsStatement && (
        <PaymentMediaDropzone
          label="Bank Account Statement"
          title="Click to upload"
          placeholder="PNG or JPG (max. 800x400px, 5MB)"
          field={statementField}
          error={statementError}
        />
      )}
      <InfoItem name={t('withdrawal_fees')} value={formatWithCode(paymentData?.fees, pspCurrency)} />
      <InfoItem name={t('will_be_sent')} value={formatWithCode(paymentData?.netAmount, pspCurrency)} />
      <slots.AdditionalInfo {...slotProps} />
      {warnings.sheets}
    </PaymentScreenContainer>
  );
}

interface SourceUnitProps extends Pick<AmountStepProps, 'unit' | 'onUnitSelect'> {
  available?: number;
}

/** Memoised, so that it does not re-render with every digit of the amount. */
const SourceUnit = memo(function SourceUnit({ unit, available, onUnitSelect }: SourceUnitProps) {
  const { t } = useTranslation('payments');
  return (
    <SelectUnit
      operationType="withdrawal"
      label={t('withdraw_from')}
      selectedUnit={unit}
      onUnitSelect={onUnitSelect}
      caption={
        isServerDown(unit) ? (
          <ServerDownCaption />
        ) : (
          <AvailableCaption amount={available} currency={getUnitCurrency(unit)} />
        )
      }
    />
  );
});

/**
 * Continues to the summary. Before that, it warns the user if the withdrawal disconnects the account from its
 * strategy, or else if it removes a part of the bonus.
 */
function useWarnings({ unit, onNext }: AmountStepProps) {
  const investorSheet = useRef<BottomSheetRef>(null);
  const bonusSheet = useRef<BottomSheetRef>(null);
  const pressed = useRef<Payment>(undefined);

  const goOn = (accepted?: Pick<Payment, 'acceptsDisconnect'>) => {
    const payment = pressed.current;
    if (!payment) return;
    const sum = { amount: payment.formData.amountFrom, currency_custom: getUnitCurrency(payment.unit) };
    logPayment('withdrawal', 'select_amount', payment.paymentMethod, sum);
    onNext({ ...payment, ...accepted });
  };
  const passBonus = () => (holdsBonus(unit) ? bonusSheet.current?.present() : goOn());

  const investorCheck = useAction({
    name: 'SpecifyAmountWithdrawal',
    // The action only reads, and its result only concerns the payment on this screen.
    perComponent: true,
    perform: staysConnected,
    onward: (stays) => (stays ? passBonus() : investorSheet.current?.present()),
  });

  return {
    isBusy: investorCheck.isBusy,
    pass(payment: Payment) {
      pressed.current = payment;
      if (followsStrategy(unit)) investorCheck.run(unit, payment.formData.amountFrom);
      else passBonus();
    },
    sheets: (
      <>
        <BonusCreditOutBottomSheet ref={bonusSheet} onConfirm={() => goOn()} />
        {isAccount(unit) && (
          <DisconnectInvestorBottomSheet
            ref={investorSheet}
            account={unit}
            onConfirm={() => goOn({ acceptsDisconnect: true })}
          />
        )}
      </>
    ),
  };
}
