import { api } from '@/api';
import { logError } from '@/core/errors/logError';
import { useAction, useIsMounted } from '@/core/hooks';
import { hasNoResponse } from '@/core/http/failures';
import { onSessionEnd } from '@/core/stores/auth';
import { isStrategy, unitKey } from '@/core/utils';
import type { Payment, PaymentResponseData } from '../payment';
import type { MoneyRequest, PaymentSystemMethod, Reactions } from '../providers/steps';
import { staysConnected } from '../requests';
import { followsStrategy } from '../units';
import { adviceFor, announce, announceUnfinished } from '../wizard/outcome';

/** The summary that receives the response to a request. */
interface Receiver {
  reactions: Reactions;
  finish: (response: PaymentResponseData) => void;
  lookAgain: () => void;
  isMounted: () => boolean;
}

/** A payment whose request is in flight. Its receiver changes when the user leaves the wizard and comes back. */
interface Sending extends Receiver, Pick<MoneyRequest, 'perform' | 'askAgain'> {
  payment: Payment;
  /** `false` until the check before the payment has passed. */
  isSent?: boolean;
}

class NotAcceptedError extends Error {}

/**
 * Returns the account whose investment the withdrawal may end without a warning. The strategy has gone on trading since
 * the amount was checked, while the user read the summary and waited for a code.
 */
const investorAtRisk = ({ paymentType, unit, acceptsDisconnect }: Payment) =>
  paymentType === 'withdrawal' && !acceptsDisconnect && followsStrategy(unit) ? unit : undefined;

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
 * Sends the summary's requests: new payments, and confirmations of a payment that exists already. Rules for new payments
 * belong in the `send` of `PaymentSummaryScreen`, because here they would block the confirmations too.
 *
 * The response moves the wizard on even while another screen covers it. Otherwise the user would return to a button that
 * pays again. A user who has left the wizard gets a toast instead.
 */
export function useMoneyRequest(
  payment: Payment,
  /** The messages for a user who has left the wizard. */
  texts: Pick<PaymentSystemMethod['Complete'], 'successMessage' | 'errorMessage'>,
  finish: (response: PaymentResponseData) => void,
  /** Called instead of sending a payment with a consequence that the user has not accepted. */
  lookAgain: () => void,
) {
  const isMounted = useIsMounted();
  const advice = adviceFor(isStrategy(payment.unit));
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
    invalidates: [
      api.user.psp.getAllUrl,
      api.user.psp.getConversionRatesUrl,
      api.user.rights.getUrl,
      api.def.user.user.getCurrentUserInfoUrl,
    ],
    advice,
    perform: async (sending: Sending) => {
      inFlight.set(key, sending);
      const { payment } = sending;
      const investor = investorAtRisk(payment);
      if (investor && !(await staysConnected(investor, payment.formData.amountFrom)))
        throw new NotAcceptedError('The withdrawal would disconnect the account from its strategy');
      sending.isSent = true;
      return sending.perform();
    },
    onSuccess: (response, sending) => {
      const { reactions, finish } = sending;
      const isAwaited = end(sending);
      try {
        if (isAwaited) reactions.onResponse(response);
        else if (reactions.isUnfinished?.(response)) announceUnfinished(advice);
        else announce({ status: 'success', data: {} }, texts, advice);
      } catch (fault) {
        // The payment exists, although its response could not be read.
        if (isAwaited) finish({ status: 'error', isUncertain: true });
        else announceUnfinished(advice);
        logError({ namespace: 'Payment', errorObject: fault });
      }
    },
    onFailure: (failure, { isUncertain }, sending) => {
      const { reactions, finish, lookAgain, isSent } = sending;
      const response = { status: 'error', isUncertain } as const;
      const isAwaited = end(sending);
      if (!isAwaited) {
        announce(response, texts, advice);
        return true;
      }
      if (failure instanceof NotAcceptedError) {
        lookAgain();
        return true;
      }
      // Only the check has failed. The user can press again, with the same code.
      if (!isSent) return false;
      if (sending.askAgain) {
        reactions.onResponse(sending.askAgain);
        return false;
      }
      // The user has already paid outside of the app, and can send the proof again. The result step would drop it.
      const staysOnRefusal = reactions.staysOnRefusal || sending.payment.entries.proof;
      if (staysOnRefusal && !hasNoResponse(failure)) return false;
      if (reactions.onFailure?.(failure)) return true;
      if (reactions.staysOnFailure) return false;
      finish(response);
      return true;
    },
  });

  const receiverWith = (reactions: Reactions): Receiver => ({
    reactions,
    finish,
    lookAgain,
    isMounted: () => isMounted.current,
  });

  return {
    isBusy: action.isBusy,
    /** Does nothing while another payment is in flight. */
    send({ perform, askAgain, ...reactions }: MoneyRequest) {
      action.run({ payment, perform, askAgain, ...receiverWith(reactions) });
    },
    /** Receives the response to the payment from `findLeftPayment`, if it is still in flight. Sends nothing. */
    rejoin(left: Payment, reactions: Reactions) {
      const sending = inFlight.get(key);
      if (sending?.payment === left) Object.assign(sending, receiverWith(reactions));
    },
  };
}
