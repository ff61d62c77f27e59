import { NavigationContext } from '@react-navigation/native';
import { AxiosError } from 'axios';
import { useCallback, useContext, useEffect, useId, useRef } from 'react';
import { create } from 'zustand';
import { api } from '@/api';
import { pathsWith } from '@/api/pathsWith';
import { logError } from '@/core/errors/logError';
import { countChanges, onInactivity } from '@/core/http/changeApi';
import { dataHasChanged } from '@/core/http/changedData';
import { hasNoResponse } from '@/core/http/failures';
import { connectionFailed, invalidate } from '@/core/http/queryClient';
import { processError } from '@/core/notices/processError';
import { hideToastOf, showFor, showToastMessage } from '@/core/notices/showToastMessage';
import { getFxToken, getSession, onSessionEnd, SessionEndedError } from '@/core/stores/auth';
import { forgetList, resetList } from '@/core/stores/listResets';
import { translate } from '@/i18n/translate';
import { isUncertain, outcomeOf } from './uncertainOutcomes';

interface FailureSituation {
  isHere: boolean;
  /** Whether this attempt or an earlier one may have succeeded, because no response to it has arrived. */
  isUncertain: boolean;
}

export interface ActionOptions<Args extends unknown[], Result> {
  /** The namespace of the action in error records. */
  name: string;
  /** Sends the requests. The action fails with whatever this function throws. */
  perform: (...args: Args) => Promise<Result>;
  /**
   * Identifies what the action is about, for example the id of a record. Actions with the same `name` and `key` count
   * as one, even in different components and after an unmount, so a user who leaves the screen and reopens it cannot
   * send the same request twice.
   */
  key?: string | number;
  /** Gives each component its own lock, for actions that affect nothing outside of their component. */
  perComponent?: boolean;
  /** The action also waits for the user or for another app, so it has no timeout. */
  takesItsTime?: boolean;
  /**
   * Paths of the operations to refetch after the action. They are also refetched after a failure, because a failed
   * action may have changed some of the data.
   */
  invalidates?: readonly string[];
  /**
   * Path of the list in which the user looks for the new record. The list is reset to its beginning. If no response
   * arrived, its old rows are dropped, and the error message advises the user to look first, because another attempt
   * would add a second record.
   */
  addsTo?: string;
  /**
   * A button in the message that advises the user to look first. It opens the list above the form, because a form that
   * is left loses what was typed, picked or recorded.
   */
  lookUp?: { label: string; open: () => void };
  /**
   * Refetches everything that a payment or a transfer changes. If no response arrived, the error message points to
   * the payment history. The same happens if the session ends before the response.
   */
  movesMoney?: boolean;
  /**
   * Tells the user where to check the outcome before another attempt. Shown if no response arrived, and also if the
   * backend refuses the next attempt, because the reason may be that the first one has succeeded. `true` stands for
   * the general text, or with `movesMoney` for its text.
   */
  advice?: string | true;
  /** Reports or stores the outcome. Called even if the user has left the screen. */
  onSuccess?: (result: Result, ...args: Args) => void;
  /**
   * Continues after a success: navigates, or opens or closes a sheet. Not called if the user has left the screen. If
   * the user has reopened the screen meanwhile, the `onward` of the new screen is called. What the screen itself shows
   * is set in both callbacks: `onSuccess` reaches a screen that another one covers, and `onward` a reopened one.
   */
  onward?: (result: Result, ...args: Args) => void;
  /** The success message that a toast shows if no `onward` is called. */
  doneText?: string;
  /** Returns `true` if it has shown the failure itself. Otherwise a toast shows the failure. */
  onFailure?: (failure: unknown, situation: FailureSituation, ...args: Args) => unknown;
}

export interface Action<Args extends unknown[] = []> {
  /**
   * Resolves to whether the action succeeded, and never rejects. A call while the action is in progress does nothing.
   */
  run: (...args: Args) => Promise<boolean>;
  isBusy: boolean;
  key?: string | number;
}

/**
 * The lists in which the user looks for a payment. The payment history does not contain those into strategies, and a
 * partner also has a history of the commission wallet.
 */
const PAYMENT_LISTS: readonly string[] = [
  api.user.funds.trans.getRangeUrl,
  api.user.ct.investor.getAllUrl,
  api.user.wallet.report.operations.getRangeUrl,
];

type Ending = 'success' | 'refusal' | 'unknown';

/** Refetches what an action has changed, or may have changed. */
function refresh(
  {
    invalidates = [],
    addsTo,
    movesMoney,
  }: Pick<ActionOptions<[], unknown>, 'invalidates' | 'addsTo' | 'movesMoney'>,
  ending: Ending,
) {
  const lists = [...(addsTo ? [addsTo] : []), ...(movesMoney ? PAYMENT_LISTS : [])];
  const paths = new Set([...invalidates, ...lists, ...(movesMoney ? pathsWith('changesWithMoney') : [])]);
  // A refused action may have changed some of the data, but it has added nothing.
  if (ending === 'refusal') return invalidate(...paths);
  lists.forEach(ending === 'unknown' ? forgetList : resetList);
  return dataHasChanged(...paths);
}

/** Refetches everything that a payment changes, if it is unknown whether the user has paid. */
export const moneyMayHaveMoved = () => refresh({ movesMoney: true }, 'unknown');

/**
 * The locks of all actions in progress. They are updated synchronously in the press handler, because a second press
 * can come before the next render.
 */
const useUnderWay = create<readonly string[]>(() => []);
const changeUnderWay = (change: (locks: readonly string[]) => readonly string[]) =>
  useUnderWay.setState(change, true);

/** Whether any action is in progress, on whichever screen. */
export const isActionUnderWay = () => useUnderWay.getState().length > 0;

const INACTIVITY_TIMEOUT_MS = 120_000;

/** A mounted component that uses an action. */
interface Holder {
  lock: string;
  isFocused: () => boolean;
  onward?: (result: never, ...args: never) => void;
}
const holders = new Set<Holder>();

interface Place<Args extends unknown[], Result> {
  lock: string;
  isHere: () => boolean;
  /** Returns the `onward` of the screen on which the user now sees the action. */
  findOnward: () => ActionOptions<Args, Result>['onward'];
}

async function carryOut<Args extends unknown[], Result>(
  options: ActionOptions<Args, Result>,
  args: Args,
  { lock, isHere, findOnward }: Place<Args, Result>,
) {
  const { name, perform, addsTo, movesMoney, onSuccess, doneText, onFailure } = options;
  const session = getSession();
  const wasUncertain = isUncertain(lock);
  const sentBefore = countChanges();
  let isGivenUp = false;
  const outcome = outcomeOf(lock);

  const getAdvice = () =>
    typeof options.advice === 'string'
      ? options.advice
      : translate(`common:commonToastsErrors.${movesMoney ? 'checkHistory' : 'checkOutcome'}`);
  const explain = (failure: unknown) => {
    const { advice, lookUp } = options;
    const needsAdvice = isUncertain(lock) && (movesMoney || addsTo || advice || isGivenUp);
    const open = () => {
      hideToastOf(lock);
      if (session === getSession()) lookUp?.open();
    };
    if (needsAdvice)
      processError(failure, getAdvice(), lookUp && { buttonText: lookUp.label, onButtonPress: open });
    else processError(failure);
  };
  const refreshAndTell = (ending: Ending, tell: () => void, hasContent = true) => {
    if (session === getSession()) refresh(options, ending);
    showFor(lock, () => {
      // An error in a callback must not make a success look like a failure. The exception is an empty response: the
      // callback may have needed its content, so the outcome counts as unknown.
      try {
        tell();
      } catch (errorObject) {
        logError({ namespace: name, errorObject });
        if (hasContent) return;
        outcome.leaveUncertain();
        explain(undefined);
      }
    });
  };

  const succeed = (result: Result) => {
    if (session !== getSession()) return false;
    outcome.settle();
    const tell = () => {
      onSuccess?.(result, ...args);
      const onward = isGivenUp ? undefined : findOnward();
      const words = doneText ?? (isGivenUp && !onSuccess && translate('common:statuses.success'));
      if (onward) onward(result, ...args);
      else if (words) showToastMessage({ type: 'success', title: words });
    };
    refreshAndTell('success', tell, !!result);
    return true;
  };
  const fail = (failure: unknown) => {
    if (failure instanceof SessionEndedError) return false;
    logError({ namespace: name, errorObject: failure });
    // A failure from an earlier session is never shown to the next user. If nobody is signed in, an unknown outcome
    // is not shown either, because the user could not check it.
    if (session !== getSession() && (getFxToken() || hasNoResponse(failure))) return false;
    // An attempt that has only read something has changed nothing.
    if (hasNoResponse(failure) && countChanges() > sentBefore) {
      outcome.leaveUncertain();
    }
    // The backend has refused an attempt that was given up, so it is known now that this attempt has changed nothing.
    else if (isGivenUp && !wasUncertain) outcome.settle();
    const situation = { isHere: isHere(), isUncertain: isUncertain(lock) };
    refreshAndTell(situation.isUncertain ? 'unknown' : 'refusal', () => {
      if (onFailure?.(failure, situation, ...args) !== true) explain(failure);
    });
    return false;
  };

  const stopListening = onSessionEnd(() => {
    stopListening();
    // The response will be ignored, although the money may have moved.
    if (movesMoney && !isGivenUp && countChanges() > sentBefore)
      showToastMessage({ type: 'info', title: getAdvice() });
  });
  const ended = (async () => perform(...args))()
    .finally(stopListening)
    .then(succeed, (failure) => {
      // After the timeout, the user has already been told that the outcome is unknown.
      return isGivenUp && hasNoResponse(failure) ? false : fail(failure);
    });
  if (options.takesItsTime) return ended;

  let stopWatching = () => {};
  const timeout = new Promise<boolean>((resolve) => {
    stopWatching = onInactivity(INACTIVITY_TIMEOUT_MS, () => {
      isGivenUp = true;
      connectionFailed();
      resolve(fail(new AxiosError('No answer came', AxiosError.ETIMEDOUT)));
    });
  });
  return Promise.race([ended, timeout]).finally(stopWatching);
}

/**
 * Returns an action that changes something at the backend when the user presses a button. The action ignores further
 * presses until it has finished, and it records and shows its failure. It keeps the options with which it started,
 * even if its component is unmounted or shows another record meanwhile. After two minutes without a response, the
 * user is advised to check the outcome and can press again. A late response is still reported.
 */
export function useAction<Args extends unknown[], Result>(
  options: ActionOptions<Args, Result>,
): Action<Args> {
  const own = useId();
  const lock = [getSession(), options.name, options.key, options.perComponent && own].join(' ');
  const navigation = useContext(NavigationContext);

  const latest = useRef(options);
  latest.current = options;
  const holder = useRef({} as Holder);
  Object.assign(holder.current, {
    lock,
    isFocused: () => navigation?.isFocused() ?? true,
    onward: options.onward,
  } satisfies Holder);
  useEffect(() => {
    const mounted = holder.current;
    holders.add(mounted);
    return () => void holders.delete(mounted);
  }, []);

  const run = useCallback(async (...args: Args) => {
    const options = latest.current;
    const { lock } = holder.current;
    if (useUnderWay.getState().includes(lock)) return false;
    changeUnderWay((locks) => [...locks, lock]);
    // The message about the last attempt must not stand beside the outcome of this one.
    hideToastOf(lock);
    const isStanding = (one: Holder) => holders.has(one) && one.lock === lock && one.isFocused();
    const isHere = () => isStanding(holder.current);
    const findOnward = () => {
      if (isHere()) return options.onward;
      // The component is still mounted, so another screen covers it. `onward` must not interfere with what the user
      // has opened there.
      if (holders.has(holder.current)) return undefined;
      // A mounted action with the same name and key, so its `onward` accepts the same result.
      return [...holders].find(isStanding)?.onward as typeof options.onward;
    };
    try {
      return await carryOut(options, args, { lock, isHere, findOnward });
    } finally {
      changeUnderWay((locks) => locks.filter((other) => other !== lock));
    }
  }, []);

  return { run, key: options.key, isBusy: useUnderWay((locks) => locks.includes(lock)) };
}
