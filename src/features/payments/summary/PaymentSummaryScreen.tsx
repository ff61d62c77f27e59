import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PspDepositAnswer } from '@/api';
import { areAwaited, useLocalizable } from '@/core/hooks';
import type { PaymentRedirect } from '@/core/navigation/params';
import {
  formatMoney,
  formatWithCode,
  getUnitCurrency,
  isPsp,
  logError,
  showToastMessage,
} from '@/core/utils';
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
import { deposit } from '../requests';
import { leavesContest } from '../units';
import { PaymentScreenContainer } from '../wizard/PaymentScreenContainer';
import { EnteredAmountRow, MethodRow, ProviderRows, Total, UnitRow } from '../wizard/rows';
import { useAgreement } from './useAgreement';
import { useGetMaintenanceState } from './useGetMaintenanceState';
import { findLeftPayment, useMoneyRequest } from './useMoneyRequest';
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
  const { t } = useTranslation('payments');
  const navigation = useNavigation();
  const slots = steps.PaymentSummary;
  const { paymentType, unit, paymentData } = payment;
  const formData = { ...payment.formData, ...(proof && { confirmation: proof.file }) };
  const [isButtonDisabled, setButtonDisabled] = useState(false);
  const [isWaiting, setLoading] = useState(false);
  const contestSheet = useRef<BottomSheetRef>(null);
  const codeSheet = useRef<BottomSheetRef>(null);

  // The summary shows the latest details of the method, for example the bank account that receives a deposit.
  const { paymentMethod, termsQueries, isOutdated, hasNewStrategyTerms } = useAgreement(
    payment,
    steps.SpecifyAmount,
  );
  const finish = (response: PaymentResponseData) => onFinish({ ...payment, paymentMethod }, response);

  /**
   * Leads a user who has not seen what applies now back to where it is shown: to the amount, with everything they have
   * entered, or to the strategy.
   */
  function lookAgain() {
    showToastMessage({ type: 'info', title: t('check_again') });
    if (!hasNewStrategyTerms) onStep('amount');
    // The second press of a double tap must not leave the strategy, too.
    else if (navigation.isFocused()) navigation.goBack();
  }
  /** Returns whether the payment can be sent as the summary shows it. If not, leads the user back to what has changed. */
  function mayStart() {
    // A sheet may have been open while the app was in the background. The user sees what applies now and presses again.
    if (areAwaited(...termsQueries)) return false;
    if (!hasNewStrategyTerms && !isOutdated()) return true;
    lookAgain();
    return false;
  }
  /** A user who goes back by choice may change the amount, so the proof is dropped. */
  function goBack(step: 'method' | 'amount') {
    setProof(undefined);
    onStep(step);
  }
  // With the proof, so that it is there again when a user who has left returns to this payment.
  const paymentWithProof = { ...payment, entries: { ...payment.entries, proof } };
  const { send, receive, isBusy } = useMoneyRequest(
    paymentWithProof,
    steps.Complete,
    finish,
    mayStart,
    lookAgain,
  );
  const maintenance = useGetMaintenanceState(paymentMethod, paymentType);
  const logProceed = (amount: number) =>
    logPayment(paymentType, 'proceed_payment', paymentMethod, {
      amount,
      currency_custom: getUnitCurrency(unit),
    });

  /** The payment exists, but its response does not say how to continue. */
  function endInDoubt(missing: string) {
    logError({ namespace: 'Payment', errorObject: new Error(`${missing} from ${paymentMethod.type}`) });
    finish({ status: 'error', isUncertain: true });
  }

  const openPage = (page: PaymentRedirect) =>
    canBeOpened(page) ? onPage(page) : endInDoubt('No address of a page');

  const pageFor = (response: PspDepositAnswer) =>
    isPsp(paymentMethod) && slots.redirect?.(response, paymentMethod);
  const canBePaid = (response: PspDepositAnswer) => !slots.paidBy || !!slots.paidBy(response);

  const sendDeposit: SummaryProps['sendDeposit'] = ({ body = formData, ...own } = {}) =>
    send<PspDepositAnswer>({
      perform: async () => {
        const response = await deposit(unit, paymentMethod, body);
        logProceed(paymentData.convertedAmount);
        return response || {};
      },
      onResponse: (data) => {
        const page = pageFor(data);
        if (page) openPage(page);
        else if (canBePaid(data)) finish({ status: 'success', data });
        else endInDoubt('Nothing to pay by');
      },
      isUnfinished: (data) => steps.Complete.tellsHowToPay || !!pageFor(data) || !canBePaid(data),
      ...own,
    });

  function proceed() {
    if (paymentType === 'withdrawal') logProceed(formData.amountFrom);
    if (slots.customContinueHandler) slots.customContinueHandler();
    else if (paymentType === 'deposit') sendDeposit();
    else codeSheet.current?.present();
  }

  /** Rejoins a payment that the user left while its request was in flight. */
  const rejoin = useEffectEvent(() => {
    // The wizard was opened with exactly the payment that is in flight.
    if (findLeftPayment(payment) !== payment) return;
    if (slots.customContinueHandler) slots.customContinueHandler();
    else if (paymentType === 'deposit') sendDeposit();
    else {
      receive<PspDepositAnswer>({
        onResponse: (data) => finish({ status: 'success', data }),
        staysOnFailure: true,
      });
    }
  });
  useEffect(() => rejoin(), []);

  const slotProps: SummaryProps = {
    ...payment,
    paymentMethod,
    formData,
    proof,
    setProof,
    loading: isBusy || isWaiting,
    setLoading,
    setButtonDisabled,
    send,
    sendDeposit,
    finish,
    openPage,
  };

  return (
    <PaymentScreenContainer
      stepper={{ paymentType, step: 'summary', onStep: isBusy ? undefined : goBack }}
      button={{
        label: textFrom(slots.continueButtonText),
        isLoading: slotProps.loading,
        disabled: isButtonDisabled || maintenance.isUnderMaintenance || maintenance.isLoading,
        onPress: () => {
          if (!mayStart()) return;
          if (leavesContest(unit, paymentType)) contestSheet.current?.present();
          else proceed();
        },
      }}
      termsQueries={termsQueries}
      isSending={isBusy}
    >
      <slots.ContentWrapper {...slotProps}>
        <Box gap="s20">
          {paymentType === 'deposit' ? (
            <PaymentSummaryDeposit {...payment} />
          ) : (
            <PaymentSummaryWithdrawal {...payment} />
          )}
          <ProviderRows {...payment} names={slots.rows} />
          <slots.AdditionalFields {...slotProps} />
          <Total {...payment} />
          <slots.AdditionalInfo {...slotProps} />
        </Box>
      </slots.ContentWrapper>
      {paymentType === 'deposit' && <ExactAmountHint />}
      {maintenance.isUnderMaintenance && <MaintenanceBadge />}
      <LeaveContestFundsModal ref={contestSheet} type={paymentType} onConfirm={proceed} />
      {paymentType === 'withdrawal' && (
        <WithdrawalOTPBottomSheet ref={codeSheet} summary={slotProps} termsQueries={termsQueries} />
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
