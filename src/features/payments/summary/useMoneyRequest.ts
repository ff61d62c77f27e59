import { useEffect, useRef } from 'react';
import { logError } from '@/core/errors/logError';
import { useAction } from '@/core/hooks';
import { leavesOutcomeOpen } from '@/core/hooks/useAction';
import { onSessionEnd } from '@/core/stores/auth';
import { unitKey } from '@/core/utils';
import type {
  CompleteScreenStrategy,
  MoneyRequest,
  Payment,
  PaymentResponseData,
} from '../providers/strategies';
import { adviceFor, announce, announceUnfinished } from '../wizard/outcome';

/** A payment that is on its way, with the summary that takes its answer. */
interface Sending {
  payment: Payment;
  request: MoneyRequest<unknown>;
  finish: (response: PaymentResponseData) => void;
  isStanding: () => boolean;
}

const underWay = new Map<string, Sending>();
onSessionEnd(() => underWay.clear());

const keyOf = ({ paymentType, unit }: Pick<Payment, 'paymentType' | 'unit'>) =>
  `${paymentType} ${unitKey(unit)}`;

/** The payment whose wizard was left while it was being sent: whoever opens the wizard again finds it there. */
export function findLeftPayment(about: Pick<Payment, 'paymentType' | 'unit'>) {
  const sending = underWay.get(keyOf(about));
  return sending?.isStanding() ? undefined : sending?.payment;
}

/**
 * The summary's one money request. Its answer moves the wizard on also while another screen lies on it, or the
 * person would come back to a button that pays again; whoever has left the wizard is told by a toast.
 */
export function useMoneyRequest(
  payment: Payment,
  result: CompleteScreenStrategy,
  finish: (response: PaymentResponseData) => void,
) {
  const isStanding = useRef(true);
  useEffect(() => {
    isStanding.current = true;
    return () => {
      isStanding.current = false;
    };
  }, []);
  const advice = adviceFor(payment.unit);
  const key = keyOf(payment);

  /** Says whether its summary still waits: after a long silence it has gone on, and another may be on its way. */
  const end = (sending: Sending) => {
    if (underWay.get(key) !== sending) return false;
    underWay.delete(key);
    return sending.isStanding();
  };

  const action = useAction({
    name: 'Payment',
    key,
    movesMoney: true,
    advice,
    perform: (sending: Sending) => {
      underWay.set(key, sending);
      return sending.request.perform();
    },
    onSuccess: (answer, sending) => {
      const { request, finish } = sending;
      const isAwaited = end(sending);
      try {
        if (isAwaited) request.onward(answer);
        else if (request.isUnfinished?.(answer)) announceUnfinished(advice);
        else announce({ status: 'success', data: {} }, result, advice);
      } catch (fault) {
        // The payment exists although its answer cannot be read.
        if (isAwaited) finish({ status: 'error', isUncertain: true });
        else announceUnfinished(advice);
        logError({ namespace: 'Payment', errorObject: fault });
      }
    },
    onFailure: (failure, _, sending) => {
      const { request, finish } = sending;
      const response = { status: 'error', isUncertain: leavesOutcomeOpen(failure) } as const;
      if (!end(sending)) announce(response, result, advice);
      else if (request.onFailure?.(failure)) return true;
      else if (request.staysOnFailure) return false;
      else finish(response);
      return true;
    },
  });

  return {
    isBusy: action.isBusy,
    /** What is on its way from a summary that was left is not sent again: this request takes its answer. */
    send<Answer>(request: MoneyRequest<Answer>) {
      const taker = { request, finish, isStanding: () => isStanding.current };
      const sending = underWay.get(key);
      if (sending && !sending.isStanding()) Object.assign(sending, taker);
      else action.run({ payment, ...taker });
    },
  };
}
