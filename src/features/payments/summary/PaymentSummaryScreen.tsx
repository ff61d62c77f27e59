import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PspDepositAnswer } from '@/api';
import { useLocalizable } from '@/core/hooks';
import type { PaymentRedirect } from '@/core/navigation/params';
import { formatMoney, formatWithCode, getUnitCurrency, isStrategy, logError } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { type BottomSheetRef, Box, Card, Disc, Icon, InfoItem, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { getBonusCredit } from '../bonus/bonusRules';
import { Hint } from '../components/parts';
import { LeaveContestFundsModal } from '../components/warnings';
import { logPayment } from '../logPayment';
import { canBeOpened } from '../page/addresses';
import type { Payment, PaymentResponseData } from '../payment';
import { textFrom } from '../providers/fields';
import type { PaymentSystemMethod, SummaryProps } from '../providers/steps';
import { leavesContest } from '../units';
import { PaymentScreenContainer } from '../wizard/PaymentScreenContainer';
import { EnteredAmountRow, MethodRow, ProviderRows, Total, UnitRow } from '../wizard/rows';
import { depositReactions, depositRequest } from './depositRequest';
import { useAgreement } from './useAgreement';
import { useGetMaintenanceState } from './useGetMaintenanceState';
import { useMoneyRequest } from './useMoneyRequest';
import { WithdrawalOTPBottomSheet } from './WithdrawalOTPBottomSheet';

interface PaymentSummaryScreenProps extends Pick<SummaryProps, 'proof' | 'setProof'> {
  payment: Payment;
  steps: PaymentSystemMethod;
  onStep: (step: 'method' | 'amount') => void;
  onFinish: (payment: Payment, response: PaymentResponseData) => void;
  onPage: (page: PaymentRedirect) => void;
}

export function PaymentSummaryScreen({
  payment,
  steps,
  proof,
  setProof,
  onStep,
  onFinish,
  onPage,
}: PaymentSummaryScreenProps) {
  const slots = steps.PaymentSummary;
  const { paymentType, unit } = payment;
  const [isButtonDisabled, setButtonDisabled] = useState(false);
  const [isWaiting, setLoading] = useState(false);
  /** Nothing is sent before the user has pressed the button, whatever a provider's component does. */
  const isPressed = useRef(false);
  const contestSheet = useRef<BottomSheetRef>(null);
  const codeSheet = useRef<BottomSheetRef>(null);

  // With the proof, so that it is there again when a user who has left returns to this payment.
  const paymentWithProof = { ...payment, entries: { ...payment.entries, proof } };
  // The summary shows the latest details of the method, for example the bank account that receives a deposit.
  const { paymentMethod, termsQueries, ifAgreed, lookAgain } = useAgreement(
    paymentWithProof,
    steps.SpecifyAmount,
    () => onStep('amount'),
  );
  const maintenance = useGetMaintenanceState(paymentMethod, paymentType);

  const finish = (response: PaymentResponseData) => onFinish({ ...payment, paymentMethod }, response);
  const money = useMoneyRequest(paymentWithProof, steps.Complete, finish, lookAgain);

  function endInDoubt(missing: string) {
    logError({ namespace: 'Payment', errorObject: new Error(`${missing} from ${paymentMethod.type}`) });
    finish({ status: 'error', isUncertain: true });
  }

  const summary: SummaryProps = {
    ...payment,
    paymentMethod,
    formData: { ...payment.formData, ...(proof && { confirmation: proof.file }) },
    proof,
    setProof,
    loading: money.isBusy || isWaiting,
    setLoading,
    setButtonDisabled,
    send: (request) => isPressed.current && ifAgreed(() => money.send(request)),
    rejoin: (reactions) => money.rejoin(payment, reactions),
    confirm: money.send,
    finish,
    openPage: (page) =>
      canBeOpened(page)
        ? onPage(isStrategy(unit) ? { ...page, isInvestment: true } : page)
        : endInDoubt('No address of a page'),
    endInDoubt,
  };
  const afterDeposit = depositReactions(summary, steps);

  function proceed() {
    if (paymentType === 'withdrawal') {
      logPayment(paymentType, 'proceed_payment', paymentMethod, {
        amount: payment.formData.amountFrom,
        currency_custom: getUnitCurrency(unit),
      });
    }
    if (slots.customContinueHandler) slots.customContinueHandler();
    else if (paymentType === 'deposit') summary.send(depositRequest(summary, afterDeposit));
    else codeSheet.current?.present();
  }

  const receive = useEffectEvent(() => {
    // The provider's own component does so itself.
    if (slots.customContinueHandler) return;
    const showResult = (data: PspDepositAnswer) => finish({ status: 'success', data });
    summary.rejoin(
      paymentType === 'deposit' ? afterDeposit : { onResponse: showResult, staysOnRefusal: true },
    );
  });
  useEffect(() => receive(), []);

  /** A user who goes back by choice may change the amount, so the proof is dropped. */
  function goBack(step: 'method' | 'amount') {
    setProof(undefined);
    onStep(step);
  }

  return (
    <PaymentScreenContainer
      stepper={{ paymentType, step: 'summary', onStep: money.isBusy ? undefined : goBack }}
      button={{
        label: textFrom(slots.continueButtonText),
        isLoading: summary.loading || maintenance.isLoading,
        disabled: isButtonDisabled || maintenance.isUnderMaintenance,
        onPress: () => {
          isPressed.current = true;
          ifAgreed(() => (leavesContest(unit, paymentType) ? contestSheet.current?.present() : proceed()));
        },
      }}
      termsQueries={termsQueries}
      obstacle={maintenance.isUnderMaintenance && <MaintenanceBadge />}
      isSending={money.isBusy}
    >
      <slots.ContentWrapper {...summary}>
        <Box gap="s20">
          {paymentType === 'deposit' ? (
            <PaymentSummaryDeposit {...payment} />
          ) : (
            <PaymentSummaryWithdrawal {...payment} />
          )}
          <ProviderRows {...payment} names={slots.rows} />
          <slots.AdditionalFields {...summary} />
          <Total {...payment} />
          <slots.AdditionalInfo {...summary} />
        </Box>
      </slots.ContentWrapper>
      {paymentType === 'deposit' && <ExactAmountHint />}
      <LeaveContestFundsModal ref={contestSheet} type={paymentType} onConfirm={proceed} />
      {paymentType === 'withdrawal' && (
        <WithdrawalOTPBottomSheet ref={codeSheet} summary={summary} termsQueries={termsQueries} />
      )}
    </PaymentScreenContainer>
  );
}

function PaymentSummaryDeposit(payment: Payment) {
  const { t } = useTranslation('payments');
  const localize = useLocalizable();
  const { unit, paymentData, bonus } = payment;
  const credit =
    bonus && formatMoney(getBonusCredit(paymentData.netAmount, bonus), { currency: bonus.currency || 'USD' });
  return (
    <>
      <MethodRow {...payment} />
      <UnitRow {...payment} namesStrategy />
      <EnteredAmountRow {...payment} />
      <InfoItem name={t('deposit_fees')} value={formatWithCode(paymentData.fees, getUnitCurrency(unit))} />
      {bonus && (
        <InfoItem name={t('promotions:bonus')} value={`${localize(bonus.displayName)} (${credit})`} />
      )}
    </>
  );
}

function PaymentSummaryWithdrawal(payment: Payment) {
  const { t } = useTranslation('payments');
  const { formData, paymentData } = payment;
  return (
    <>
      <UnitRow {...payment} />
      <MethodRow {...payment} />
      <EnteredAmountRow {...payment} />
      <InfoItem name={t('withdrawal_fees')} value={formatWithCode(paymentData.fees, formData.pspCurrency)} />
    </>
  );
}

const ExactAmountHint = () => (
  <Hint
    icon={
      <Disc size={RV(28)} backgroundColor="depositAmountHintIconBg">
        <Icon name="VerticalArrowDown" height={RV(16)} color={COLORS.white} />
      </Disc>
    }
  >
    <Trans
      i18nKey="payments:final_step_deposit_hint"
      components={{ green: <Text variant="secondary14-600" color="depositAmountHintGreenText" /> }}
    />
  </Hint>
);

function MaintenanceBadge() {
  const { t } = useTranslation('paymentSystems');
  return (
    <Card flexDirection="row" gap="s12">
      <Icon name="SettingsAlert" height={RV(18)} color={COLORS.orangeDark} />
      <Text flex={1} variant="secondary14-400" color="grayTitles">
        <Text variant="secondary14-600">{t('maintenanceWork.title')}: </Text>
        {t('maintenanceWork.badgeDescription')}
      </Text>
    </Card>
  );
}
