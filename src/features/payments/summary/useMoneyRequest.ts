import { useEffect, useRef } from 'react';
import { api } from '@/api';
import { logError } from '@/core/errors/logError';
import { useAction } from '@/core/hooks';
import { onSessionEnd } from '@/core/stores/auth';
import { unitKey } from '@/core/utils';
import type { MoneyRequest, Payment, PaymentResponseData, PaymentSystemMethod } from '../providers/steps';
import { adviceFor, announce, announceUnfinished } from '../wizard/outcome';

/** A payment whose request is in flight, with the summary that receives its response. */
interface Sending {
  payment: Payment;
  request: MoneyRequest<unknown>;
  finish: (response: PaymentResponseData) => void;
  isMounted: () => boolean;
}

const inFlight = new Map<string, Sending>();
onSessionEnd(() => inFlight.clear());

const keyOf = ({ paymentType, unit }: Pick<Payment, 'paymentType' | 'unit'>) =>
  `${paymentType} ${unitKey(unit)}`;

/**
 * Returns the payment that was still in flight when the user left the wizard. The wizard continues with it when it is
 * opened again.
 */
export function findLeftPayment(about: Pick<Payment, 'paymentType' | 'unit'>) {
  const sending = inFlight.get(keyOf(about));
  return sending?.isMounted() ? undefined : sending?.payment;
}

/**
 * The summary's only way to send money. The response moves the wizard on even while another screen covers it.
 * Otherwise the user would return to a button that pays again. A user who has left the wizard gets a toast instead.
 */
export function useMoneyRequest(
  payment: Payment,
  result: PaymentSystemMethod['Complete'],
  finish: (response: PaymentResponseData) => void,
  /** Asked before each new payment. */
  mayStart: () => boolean,
) {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const advice = adviceFor(payment.unit);
  const key = keyOf(payment);

  /**
   * Returns whether the summary is still waiting for this payment. After a long silence the summary has moved on, and
   * another payment may be in flight.
   */
  const end = (sending: Sending) => {
    if (inFlight.get(key) !== sending) return false;
    inFlight.delete(key);
    return sending.isMounted();
  };

  const action = useAction({
    name: 'Payment',
    key,
    movesMoney: true,
    // A refusal may mean that one of them has changed, and the next attempt must not fail in the same way.
    invalidates: [api.user.psp.getAllUrl, api.user.psp.getConversionRatesUrl, api.user.rights.getUrl],
    advice,
    perform: (sending: Sending) => {
      inFlight.set(key, sending);
      return sending.request.perform();
    },
    onSuccess: (response, sending) => {
      const { request, finish } = sending;
      const isAwaited = end(sending);
      try {
        if (isAwaited) request.onward(response);
        else if (request.isUnfinished?.(response)) announceUnfinished(advice);
        else announce({ status: 'success', data: {} }, result, advice);
      } catch (fault) {
        // The payment exists, although its response could not be read.
        if (isAwaited) finish({ status: 'error', isUncertain: true });
        else announceUnfinished(advice);
        logError({ namespace: 'Payment', errorObject: fault });
      }
    },
    onFailure: (failure, { isOpen }, sending) => {
      const { request, finish } = sending;
      const response = { status: 'error', isUncertain: isOpen } as const;
      if (!end(sending)) announce(response, result, advice);
      else if (request.onFailure?.(failure)) return true;
      else if (request.staysOnFailure) return false;
      else finish(response);
      return true;
    },
  });

  return {
    isBusy: action.isBusy,
    /**
     * A payment that is still in flight from an unmounted summary is not sent again. Instead, this request receives
     * its response.
     */
    send<ResponseData>(request: MoneyRequest<ResponseData>) {
      const receiver = { request, finish, isMounted: () => isMounted.current };
      const sending = inFlight.get(key);
      if (sending && !sending.isMounted()) Object.assign(sending, receiver);
      else if (request.isConfirmation || mayStart()) action.run({ payment, ...receiver });
    },
  };
}
