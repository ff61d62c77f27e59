import { memo, type Ref, useRef } from 'react';
import { useParams, useRegulation } from '@/core/hooks';
import {
  type FinancialUnit,
  formatUsd,
  formatWithCode,
  getUnitCurrency,
  isAccount,
  isPsp,
  isStrategy,
  isWallet,
} from '@/core/utils';
import { useCompleteKycPress } from '@/features/kyc';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, Box, InfoItem } from '@/ui/kit';
import { SelectUnit } from '@/ui/sheets';
import { depositFigures, depositRefusal } from '../amounts';
import { DepositBonusBlock, useDepositBonus } from '../bonus/DepositBonusBlock';
import { CurrencyInput } from '../components/CurrencyInput';
import { AmountCaption, Link, Note, ServerDownCaption } from '../components/parts';
import { NoticeSheet, SheetText } from '../components/warnings';
import { logPayment } from '../logPayment';
import { INTERNAL_METHOD } from '../method/offers';
import { FieldInputs } from '../providers/FieldInputs';
import { textFrom } from '../providers/fields';
import { isOwnUnit, isServerDown, type OwnUnit } from '../units';
import { PaymentScreenContainer } from '../wizard/PaymentScreenContainer';
import { StrategyDepositInfo } from './StrategyDepositInfo';
import { type AmountStepProps, useAmountForm } from './useAmountForm';

export function SpecifyAmountDeposit(props: AmountStepProps) {
  const { paymentMethod, unit, slots, entries, onUnitSelect, onStep, onNext } = props;
  const { t } = useTranslation('payments');
  const { strategyRisk, strategyPassword, partnerCode } = useParams('Payment');
  const { kycStatus } = useRegulation();
  const kycSheet = useRef<BottomSheetRef>(null);

  const form = useAmountForm(props);
  const { terms, reading, slotProps } = form;
  const offer = useDepositBonus(slotProps, entries.bonusChoice, (bonusChoice) => form.enter({ bonusChoice }));

  const currency = getUnitCurrency(unit);
  const paymentData = form.isRateKnown ? depositFigures(entries.amount ?? 0, terms) : undefined;
  const refusal = depositRefusal(entries.amount, { ...terms, isFromWallet: isWallet(paymentMethod) });
  const { canContinue, amountInput } = form.judge(refusal, !!paymentData);

  function onPress() {
    if (!paymentData || !entries.amount) return;
    const { bonus } = offer;
    if (bonus && kycStatus !== 'verified') return kycSheet.current?.present();

    const connection = isStrategy(unit) && {
      coefficient: strategyRisk || 1,
      ...(strategyPassword && { password: strategyPassword }),
      ...(partnerCode && { partnerCode }),
    };
    const formData = {
      amountFrom: entries.amount,
      pspCurrency: terms.currency.pspCurrency,
      ...(bonus && { bonusProgramId: bonus.id }),
      extra: { ...reading.extra, ...connection },
    };
    if (!connection) {
      const sum = { amount: paymentData.convertedAmount, currency_custom: currency };
      logPayment('deposit', 'select_amount', paymentMethod, sum);
    }
    onNext(form.createPayment({ formData, paymentData, bonus }));
  }

  const methodName = isPsp(paymentMethod)
    ? paymentMethod.displayName
    : `${t('common:units.wallet')}(${formatUsd(paymentMethod.balance)})`;

  return (
    <PaymentScreenContainer
      stepper={{ paymentType: 'deposit', step: 'amount', onStep }}
      button={{
        label: textFrom(slots.continueButtonText),
        disabled: !canContinue || !offer.isForMethod,
        onPress,
      }}
      termsQueries={[...form.termsQueries, ...offer.termsQueries]}
      obstacle={
        // Not before the amount is entered, while the same caption is in sight below the account.
        !refusal && isServerDown(unit) ? (
          <ServerDownCaption />
        ) : (
          !offer.isForMethod && <WrongMethodForBonus onWithoutBonus={() => offer.choose()} />
        )
      }
    >
      <slots.Alert {...slotProps} setContinueButtonDisabled={form.setContinueButtonDisabled} />
      {isStrategy(unit) && <StrategyDepositInfo strategy={unit} />}
      {isOwnUnit(unit) && (
        <TargetUnit
          unit={unit}
          isInternal={paymentMethod.type === INTERNAL_METHOD}
          onUnitSelect={onUnitSelect}
        />
      )}
      <CurrencyInput
        {...amountInput}
        label={t('amount_to_deposit')}
        currency={terms.currency.pspCurrency}
        caption={
          <AmountCaption
            label={t('in_account_currency')}
            amount={formatWithCode(paymentData?.convertedAmount, currency)}
          />
        }
      />
      <FieldInputs form={form.fieldsForm} pspId={paymentMethod.id} />
      <InfoItem name={t('payment_method')} value={methodName} />
      <InfoItem name={t('deposit_fees')} value={formatWithCode(paymentData?.fees, currency)} />
      <InfoItem name={t('will_be_deposited')} value={formatWithCode(paymentData?.netAmount, currency)} />
      <slots.AdditionalInfo {...slotProps} />
      {isAccount(unit) && <DepositBonusBlock offer={offer} amount={paymentData?.netAmount ?? 0} />}
      {kycStatus !== 'verified' && (
        <BonusKYCBottomSheet ref={kycSheet} onWithoutBonus={() => offer.choose()} />
      )}
    </PaymentScreenContainer>
  );
}

interface TargetUnitProps {
  unit: OwnUnit;
  isInternal: boolean;
  onUnitSelect: (unit: FinancialUnit) => void;
}

/** Memoised, so that it does not re-render with every digit of the amount. */
const TargetUnit = memo(function TargetUnit({ unit, isInternal, onUnitSelect }: TargetUnitProps) {
  const { t } = useTranslation('payments');
  return (
    <SelectUnit
      operationType="deposit"
      label={t('deposit_to')}
      selectedUnit={unit}
      onUnitSelect={onUnitSelect}
      options={{
        showPrimaryWallet: false,
        showInternalWallet: isInternal,
        showLDWallet: !isInternal,
        showAccounts: !isInternal,
      }}
      caption={
        isServerDown(unit) ? (
          <ServerDownCaption />
        ) : (
          <AmountCaption
            label={t('common:overview.balance')}
            amount={formatWithCode(unit.balance, getUnitCurrency(unit))}
          />
        )
      }
    />
  );
});

/** The first bonus is selected by default, so the user may not even know that there is one. */
function WrongMethodForBonus({ onWithoutBonus }: { onWithoutBonus: () => void }) {
  const { t } = useTranslation('payments');
  return (
    <Box gap="s12">
      <Note>{t('promo.bonus_not_vailable_psp')}</Note>
      <Link onPress={onWithoutBonus}>{t('bonus_kyc.deposit_without_bonus')}</Link>
    </Box>
  );
}

function BonusKYCBottomSheet({ ref, onWithoutBonus }: { ref: Ref<BottomSheetRef>; onWithoutBonus(): void }) {
  const { t } = useTranslation('payments');
  const { handleCompleteKycPress } = useCompleteKycPress();
  return (
    <NoticeSheet
      ref={ref}
      isInsistent
      title={t('bonus_kyc.title')}
      answers={[
        { label: t('bonus_kyc.deposit_without_bonus'), variant: 'red', onChosen: onWithoutBonus },
        { label: t('common:verification_info.completeKyc'), onChosen: handleCompleteKycPress },
      ]}
    >
      <SheetText>{t('bonus_kyc.description')}</SheetText>
    </NoticeSheet>
  );
}
