import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useId, useRef } from 'react';
import { create } from 'zustand';
import { api } from '@/api';
import { logError } from '@/core/errors/logError';
import { isGatewayAnswer } from '@/core/http/customInstance';
import { invalidate, isConnectionFailure } from '@/core/http/queryClient';
import { processError } from '@/core/notices/processError';
import { getFxToken, getSession, SessionEndedError } from '@/core/stores/auth';
import { translate } from '@/i18n/translate';

export interface ActionOptions<Args extends unknown[], Answer> {
  /** Names the place in error records. */
  name: string;
  /** The requests. What it throws is the action's failure. */
  perform: (...args: Args) => Promise<Answer>;
  /**
   * What the action is about, as a record's id. All actions of this name and key are one, whichever component
   * holds them and after it has gone; without a key the action is its component's own.
   */
  key?: string | number;
  /** Paths of the operations to ask anew; also after a failure, which may have changed something half way. */
  outdates?: readonly string[];
  /** Asks anew for all that shows money, and warns against trying again blindly when no answer came. */
  movesMoney?: boolean;
  /** The words of that warning; they point to the payment history unless given. */
  advice?: string;
  /** Tells and keeps the outcome, wherever the person is by now. */
  onSuccess?: (answer: Answer, ...args: Args) => void;
  /** Leads on: navigates, or opens or closes a sheet. Left out when the person has gone elsewhere meanwhile. */
  onward?: (answer: Answer, ...args: Args) => void;
  /** Gives `true` when it has shown the failure itself; otherwise a toast does. */
  onFailure?: (failure: unknown, situation: { isHere: boolean }) => unknown;
}

export interface Action<Args extends unknown[] = []> {
  /** Says whether it went through, and never throws. While it is under way, another press does nothing. */
  run: (...args: Args) => Promise<boolean>;
  isBusy: boolean;
  key?: string | number;
}

/** All that shows money is out of date. */
export const moneyHasMoved = () =>
  invalidate(
    api.user.meta.account.getAllUrl,
    api.user.meta.account.getSingleUrl,
    api.user.meta.account.getInvestorMetaAccountsInfoUrl,
    api.user.meta.account.deal.getRangeUrl,
    api.user.wallet.getAllUrl,
    api.user.wallet.querySingleUrl,
    api.user.wallet.report.operations.getRangeUrl,
    api.user.funds.trans.getRangeUrl,
    api.user.funds.trans.getSingleUrl,
    api.user.funds.getWithdrawalBreakdownUrl,
    api.user.bonus.program.getRangeUrl,
    api.user.bonus.program.getAvailableBonusesUrl,
    api.user.ct.investor.getAllUrl,
  );

/** Written at the press itself: a second press may come before anything is drawn again. */
const useUnderWay = create<readonly string[]>(() => []);
const changeUnderWay = (change: (locks: readonly string[]) => readonly string[]) =>
  useUnderWay.setState(change, true);

/** Nobody knows whether the backend has done what was asked. */
export const leavesOutcomeOpen = (failure: unknown) =>
  isConnectionFailure(failure) || isGatewayAnswer(failure);

async function carryOut<Args extends unknown[], Answer>(
  {
    name,
    perform,
    outdates = [],
    movesMoney,
    advice = translate('common:commonToastsErrors.checkHistory'),
    onSuccess,
    onward,
    onFailure,
  }: ActionOptions<Args, Answer>,
  args: Args,
  isHere: () => boolean,
) {
  const session = getSession();
  const explain = (failure: unknown) =>
    processError(failure, movesMoney && leavesOutcomeOpen(failure) ? advice : undefined);
  const settle = (tell: () => void, isAnswered = true) => {
    if (session === getSession()) {
      invalidate(...outdates);
      if (movesMoney) moneyHasMoved();
    }
    // A fault in what follows must not make a success look like a failure, unless nothing came where an answer was
    // needed: then nobody knows what has become of it.
    try {
      tell();
    } catch (errorObject) {
      logError({ namespace: name, errorObject });
      if (!isAnswered) explain(undefined);
    }
  };

  try {
    const answer = await perform(...args);
    if (session !== getSession()) return false;
    settle(() => {
      onSuccess?.(answer, ...args);
      if (isHere()) onward?.(answer, ...args);
    }, !!answer);
    return true;
  } catch (failure) {
    if (failure instanceof SessionEndedError) return false;
    logError({ namespace: name, errorObject: failure });
    const isAnotherPerson = session !== getSession() && getFxToken();
    if (isAnotherPerson) return false;
    settle(() => {
      if (onFailure?.(failure, { isHere: isHere() }) !== true) explain(failure);
    });
    return false;
  }
}

/**
 * A press that changes something at the backend: taken once, busy until the answer, its failure recorded and
 * shown. It ends with the options that it began with, also when its component has gone or shows another record.
 */
export function useAction<Args extends unknown[], Answer>(
  options: ActionOptions<Args, Answer>,
): Action<Args> {
  const own = useId();
  const lock = `${getSession()} ${options.name} ${options.key ?? own}`;
  const navigation = useContext(NavigationContext);

  const latest = useRef({ options, lock, navigation });
  latest.current = { options, lock, navigation };
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const run = useCallback(async (...args: Args) => {
    const { options, lock, navigation } = latest.current;
    if (useUnderWay.getState().includes(lock)) return false;
    changeUnderWay((locks) => [...locks, lock]);
    const isHere = () =>
      isMounted.current && latest.current.options.key === options.key && (navigation?.isFocused() ?? true);
    try {
      return await carryOut(options, args, isHere);
    } finally {
      changeUnderWay((locks) => locks.filter((other) => other !== lock));
    }
  }, []);

  return { run, key: options.key, isBusy: useUnderWay((locks) => locks.includes(lock)) };
}
