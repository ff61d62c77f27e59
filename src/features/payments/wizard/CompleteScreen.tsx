import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { api } from '@/api';
import { moneyMayHaveMoved, useAppStateChange } from '@/core/hooks';
import { dataHasChanged } from '@/core/http/changedData';
import { getUnitCurrency, isStrategy } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { InfoItem } from '@/ui/kit';
import { Note } from '../components/parts';
import { logPayment } from '../logPayment';
import type { Payment, PaymentResponseData } from '../payment';
import type { PaymentMethodData, PaymentSystemMethod } from '../providers/steps';
import { adviceFor, announce } from './outcome';
import { PaymentScreenContainer } from './PaymentScreenContainer';
import { EnteredAmountRow, MethodRow, ProviderRows, Total, UnitRow } from './rows';
import { useToInvestments } from './useToInvestments';

interface CompleteScreenProps {
  payment: Payment;
  responseData: PaymentResponseData;
  slots: PaymentSystemMethod['Complete'];
  onStartAgain: () => void;
}

export function CompleteScreen({ payment, responseData, slots, onStartAgain }: CompleteScreenProps) {
  const { t } = useTranslation('payments');
  const { isFocused } = useNavigation();
  const toInvestments = useToInvestments();
  const [paymentMethodData, onPaymentMethodDataChange] = useState<PaymentMethodData>({});

  const { paymentType, unit } = payment;
  const isDeposit = paymentType === 'deposit';
  const slotProps = { ...payment, responseData, paymentMethodData, onPaymentMethodDataChange };
  const isHeld = slots.isToDisableContainerButton(slotProps);
  const advice = adviceFor(isStrategy(unit));

  useEffect(() => {
    if (isDeposit) return;
    logPayment('withdrawal', 'transfer_verified', payment.paymentMethod, {
      amount: payment.formData.amountFrom,
      currency_custom: getUnitCurrency(payment.unit),
    });
  }, [isDeposit, payment]);

  // The user may have paid in another app, and then looks at the payment history. If the history is open above this
  // step, its rows stay until the refetch, because the user may be picking a proof there.
  useAppStateChange({
    onAppBecomeActive() {
      if (!slots.tellsHowToPay) return;
      if (isFocused()) moneyMayHaveMoved();
      else dataHasChanged(api.user.funds.trans.getRangeUrl);
    },
  });

  const isToastDue = !(isDeposit && isHeld);
  useEffect(() => {
    if (isToastDue) announce(responseData, slots, advice);
  }, [isToastDue, responseData, slots, advice]);

  const way = isStrategy(unit)
    ? { label: t('return_to_investments'), onPress: toInvestments }
    : { label: t(`return_to_${paymentType}_methods`), onPress: onStartAgain };

  const info = <slots.AdditionalInfo {...slotProps} />;
  return (
    <PaymentScreenContainer button={{ ...way, disabled: isHeld }}>
      <UnitRow {...payment} />
      <MethodRow {...payment} />
      {slots.tellsHowToPay && <EnteredAmountRow {...payment} />}
      {/* The toast disappears, so the screen itself must also say that the payment failed. */}
      {responseData.status === 'error' && (
        <InfoItem
          name={t('common:status')}
          value={t('common:statuses.error')}
          textColorValue="dangerTextColor"
        />
      )}
      {responseData.status === 'error' && responseData.isUncertain && (
        <Note color="mainForeground">{advice}</Note>
      )}
      <ProviderRows {...payment} names={slots.rows} />
      <slots.AdditionalFields {...slotProps} />
      {!isDeposit && info}
      <Total {...payment} />
      {isDeposit && info}
    </PaymentScreenContainer>
  );
}
