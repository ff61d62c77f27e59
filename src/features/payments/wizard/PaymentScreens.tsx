import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { api } from '@/api';
import { useParams } from '@/core/hooks';
import type { PaymentRedirect } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { type FinancialUnit, isPsp, showToastMessage } from '@/core/utils';
import { translate } from '@/i18n';
import { NO_ENTRIES } from '../amount/entries';
import { SpecifyAmountDeposit } from '../amount/SpecifyAmountDeposit';
import { SpecifyAmountWithdrawal } from '../amount/SpecifyAmountWithdrawal';
import { isOffered } from '../method/offers';
import { SelectPaymentMethodScreen } from '../method/SelectPaymentMethodScreen';
import type { Payment, PaymentMethod, PaymentResponseData, PaymentType } from '../payment';
import { stepsOf } from '../providers/paymentSystems';
import { PaymentSummaryScreen } from '../summary/PaymentSummaryScreen';
import { findLeftPayment } from '../summary/useMoneyRequest';
import { useFreshUnit } from '../units';
import { CompleteScreen } from './CompleteScreen';

/** Each stage contains the data that its step reads, so no step can show data of another payment. */
type Stage =
  | { step: 'method'; page?: PaymentRedirect }
  | { step: 'amount' }
  | { step: 'summary'; payment: Payment }
  | { step: 'complete'; payment: Payment; responseData: PaymentResponseData };

interface PaymentScreensProps {
  paymentType: PaymentType;
  unit: FinancialUnit;
  onUnitSelect: (unit: FinancialUnit) => void;
  /** Starts another payment after the result, once the user's rights have been checked again. */
  onStartAgain: () => void;
}

/** The wizard with its steps: method, amount, summary and result. */
export function PaymentScreens(props: PaymentScreensProps) {
  const [left] = useState(() => findLeftPayment(props));
  const [stage, setStage] = useState<Stage>(left ? { step: 'summary', payment: left } : { step: 'method' });
  const [chosen, setChosen] = useState<PaymentMethod | undefined>(left?.paymentMethod);
  const [entries, setEntries] = useState(left?.entries ?? NO_ENTRIES);
  const { bonusProgramId: bonusId } = useParams('Payment');
  const { data: methods } = api.user.psp.useGetAllQuery();
  // An empty list may be a slip, and must not take away what the user is typing. The summary sends nothing on it.
  const isSlip = stage.step === 'amount' && methods?.length === 0;
  const latest = useFreshUnit(chosen) ?? (isSlip ? chosen : undefined);
  const offered = latest && isOffered(latest, props.paymentType, props.unit) ? latest : undefined;
  // A payment that has been made keeps its method, even if the method is no longer offered.
  const paymentMethod = 'payment' in stage ? stage.payment.paymentMethod : offered;
  const steps = paymentMethod && stepsOf(paymentMethod, props.paymentType);
  usePageWhenInFront(stage, () => setStage({ step: 'method' }));

  const onStep = useCallback((step: 'method' | 'amount') => setStage({ step }), []);

  const isMethodGone = stage.step === 'amount' && !steps;
  useEffect(() => {
    if (!isMethodGone) return;
    showToastMessage({ type: 'info', title: translate('payments:check_again') });
    onStep('method');
  }, [isMethodGone, onStep]);

  if (stage.step === 'method' || !paymentMethod || !steps) {
    return (
      <SelectPaymentMethodScreen
        {...props}
        paymentMethod={paymentMethod}
        onSelectPaymentMethod={setChosen}
        onNext={() => {
          setEntries({ ...NO_ENTRIES, ...(bonusId && { bonusChoice: { bonusId, orFirst: true } }) });
          onStep('amount');
        }}
      />
    );
  }

  if (stage.step === 'amount') {
    const { Prescreen } = steps.SpecifyAmount;
    const stepProps = {
      ...props,
      slots: steps.SpecifyAmount,
      entries,
      setEntries,
      onStep,
      onNext: (payment: Payment) => setStage({ step: 'summary', payment }),
    };
    return (
      <Prescreen {...props} paymentMethod={paymentMethod}>
        {props.paymentType === 'withdrawal' && isPsp(paymentMethod) ? (
          <SpecifyAmountWithdrawal {...stepProps} paymentMethod={paymentMethod} />
        ) : (
          <SpecifyAmountDeposit {...stepProps} paymentMethod={paymentMethod} />
        )}
      </Prescreen>
    );
  }

  if (stage.step === 'summary') {
    return (
      <PaymentSummaryScreen
        payment={stage.payment}
        steps={steps}
        proof={entries.proof}
        setProof={(proof) => setEntries((before) => ({ ...before, proof }))}
        onStep={onStep}
        onFinish={(payment, responseData) => setStage({ step: 'complete', payment, responseData })}
        onPage={(page) => setStage({ step: 'method', page })}
      />
    );
  }

  return (
    <CompleteScreen
      payment={stage.payment}
      responseData={stage.responseData}
      slots={steps.Complete}
      onStartAgain={props.onStartAgain}
    />
  );
}

/**
 * Opens the provider's page only while the wizard is focused. The response may arrive while another screen covers it.
 */
function usePageWhenInFront(stage: Stage, onOpened: () => void) {
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (stage.step !== 'method' || !stage.page || !isFocused) return;
    onOpened();
    navigate(MainStackScreens.PaymentProcessingScreen, stage.page);
  });
}
