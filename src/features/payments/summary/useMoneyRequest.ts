import { useEffect, useRef } from 'react';
import { logError } from '@/core/errors/logError';
import { useAction } from '@/core/hooks';
import { leavesOutcomeOpen } from '@/core/hooks/useAction';
import { unitKey } from '@/core/utils';
import type {
  CompleteScreenStrategy,
  MoneyRequest,
  Payment,
  PaymentResponseData,
} from '../providers/strategies';
import { adviceFor, announce, announceUnfinished } from '../wizard/outcome';

/**
 * The summary's one money request. Its answer moves the wizard on also while another screen lies on it, or the
 * person would come back to a button that pays again; whoever has left the wizard is told by a toast.
 */
export function useMoneyRequest(
  { paymentType, unit }: Pick<Payment, 'paymentType' | 'unit'>,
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
  /** Those given up after a long silence: the wizard has gone on, so a late answer is told by a toast. */
  const givenUp = useRef(new WeakSet<MoneyRequest<unknown>>());
  const isAwaited = (request: MoneyRequest<unknown>) => isStanding.current && !givenUp.current.has(request);
  const advice = adviceFor(unit);

  const action = useAction({
    name: 'Payment',
    key: `${paymentType} ${unitKey(unit)}`,
    movesMoney: true,
    advice,
    perform: (request: MoneyRequest<unknown>) => request.perform(),
    onSuccess: (answer, request) => {
      try {
        if (isAwaited(request)) request.onward(answer);
        else if (request.isUnfinished?.(answer)) announceUnfinished(advice);
        else announce({ status: 'success', data: {} }, result, advice);
      } catch (fault) {
        // The payment exists although its answer cannot be read.
        if (isAwaited(request)) finish({ status: 'error', isUncertain: true });
        else announceUnfinished(advice);
        logError({ namespace: 'Payment', errorObject: fault });
      }
    },
    onFailure: (failure, _, request) => {
      const response = { status: 'error', isUncertain: leavesOutcomeOpen(failure) } as const;
      const wasAwaited = isAwaited(request);
      givenUp.current.add(request);
      if (!wasAwaited) announce(response, result, advice);
      else if (request.onFailure?.(failure)) return true;
      else if (request.staysOnFailure) return false;
      else finish(response);
      return true;
    },
  });

  return { send: <Answer>(request: MoneyRequest<Answer>) => void action.run(request), isBusy: action.isBusy };
}
