import { useEffect, useRef } from 'react';
import { logError } from '@/core/errors/logError';
import { useAction } from '@/core/hooks';
import { leavesOutcomeOpen } from '@/core/hooks/useAction';
import type { FinancialUnit } from '@/core/utils';
import type { CompleteScreenStrategy, MoneyRequest, PaymentResponseData } from '../providers/strategies';
import { adviceFor, announce, announceUnfinished } from '../wizard/outcome';

/**
 * The summary's one money request. Its answer moves the wizard on also while another screen lies on it, or the
 * person would come back to a button that pays again; whoever has left the wizard is told by a toast.
 */
export function useMoneyRequest(
  unit: FinancialUnit,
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
  const running = useRef<MoneyRequest<unknown>>(undefined);
  const advice = adviceFor(unit);

  const action = useAction({
    name: 'Payment',
    movesMoney: true,
    advice,
    perform: (request: MoneyRequest<unknown>) => {
      running.current = request;
      return request.perform();
    },
    onSuccess: (answer, request) => {
      try {
        if (isStanding.current) request.onward(answer);
        else if (request.isUnfinished?.(answer)) announceUnfinished(advice);
        else announce({ status: 'success', data: {} }, result, advice);
      } catch (fault) {
        // The payment exists although its answer cannot be read.
        if (isStanding.current) finish({ status: 'error', isUncertain: true });
        else announceUnfinished(advice);
        logError({ namespace: 'Payment', errorObject: fault });
      }
    },
    onFailure: (failure) => {
      const response = { status: 'error', isUncertain: leavesOutcomeOpen(failure) } as const;
      if (!isStanding.current) announce(response, result, advice);
      else if (running.current?.onFailure?.(failure)) return true;
      else if (running.current?.staysOnFailure) return false;
      else finish(response);
      return true;
    },
  });

  return { send: <Answer>(request: MoneyRequest<Answer>) => void action.run(request), isBusy: action.isBusy };
}
