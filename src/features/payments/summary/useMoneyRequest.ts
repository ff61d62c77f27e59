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

/** The summary that takes an answer. */
interface Taker {
  request: MoneyRequest<unknown>;
  finish: (response: PaymentResponseData) => void;
  isStanding: () => boolean;
}

interface Sending extends Taker {
  payment: Payment;
  /** After a long silence the wizard has gone on, so a late answer is told by a toast. */
  isGivenUp?: boolean;
}

const underWay = new Map<string, Sending>();
onSessionEnd(() => underWay.clear());

/** After a long silence another may have taken its place. */
function end(key: string, sending: Sending) {
  if (underWay.get(key) === sending) underWay.delete(key);
}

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
  const isAwaited = (sending: Sending) => sending.isStanding() && !sending.isGivenUp;
  const advice = adviceFor(payment.unit);
  const key = keyOf(payment);

  const action = useAction({
    name: 'Payment',
    key,
    movesMoney: true,
    advice,
    perform: (sending: Sending) => {
      underWay.set(key, sending);
      return sending.request.perform().finally(() => end(key, sending));
    },
    onSuccess: (answer, sending) => {
      const { request, finish } = sending;
      try {
        if (isAwaited(sending)) request.onward(answer);
        else if (request.isUnfinished?.(answer)) announceUnfinished(advice);
        else announce({ status: 'success', data: {} }, result, advice);
      } catch (fault) {
        // The payment exists although its answer cannot be read.
        if (isAwaited(sending)) finish({ status: 'error', isUncertain: true });
        else announceUnfinished(advice);
        logError({ namespace: 'Payment', errorObject: fault });
      }
    },
    onFailure: (failure, _, sending) => {
      const { request, finish } = sending;
      const response = { status: 'error', isUncertain: leavesOutcomeOpen(failure) } as const;
      const wasAwaited = isAwaited(sending);
      sending.isGivenUp = true;
      end(key, sending);
      if (!wasAwaited) announce(response, result, advice);
      else if (request.onFailure?.(failure)) return true;
      else if (request.staysOnFailure) return false;
      else finish(response);
      return true;
    },
  });

  const isTakingUp = useRef(false);
  return {
    isBusy: action.isBusy,
    send<Answer>(request: MoneyRequest<Answer>) {
      const taker: Taker = { request, finish, isStanding: () => isStanding.current };
      const sending = underWay.get(key);
      if (sending && !sending.isStanding()) Object.assign(sending, taker);
      else if (!isTakingUp.current) action.run({ ...taker, payment });
    },
    /** What `proceed` would send has been sent by a summary that was left: this one takes its answer. */
    takeUp(proceed: () => void) {
      isTakingUp.current = true;
      if (findLeftPayment(payment) === payment) proceed();
      isTakingUp.current = false;
    },
  };
}
