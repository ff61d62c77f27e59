import { NavigationContext } from '@react-navigation/native';
import { AxiosError } from 'axios';
import { useCallback, useContext, useEffect, useId, useRef } from 'react';
import { create } from 'zustand';
import { api } from '@/api';
import { logError } from '@/core/errors/logError';
import { whenSilent } from '@/core/http/changeApi';
import { isUnanswered } from '@/core/http/failures';
import { invalidate } from '@/core/http/queryClient';
import { processError } from '@/core/notices/processError';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { getFxToken, getSession, SessionEndedError } from '@/core/stores/auth';
import { beginAnew } from '@/core/stores/listBeginnings';
import { translate } from '@/i18n/translate';

export interface ActionOptions<Args extends unknown[], Answer> {
  /** Names the place in error records. */
  name: string;
  /** The requests. What it throws is the action's failure. */
  perform: (...args: Args) => Promise<Answer>;
  /**
   * What the action is about, as a record's id. All actions of this name and key are one, whichever component
   * holds them and after it has gone: a screen that is left and opened again cannot send the same once more.
   */
  key?: string | number;
  /** For what concerns nothing outside its component: each of them has a lock of its own. */
  perComponent?: boolean;
  /** It waits for the person or for another app as well, so silence means nothing. */
  takesItsTime?: boolean;
  /** Paths of the operations to ask anew; also after a failure, which may have changed something half way. */
  outdates?: readonly string[];
  /** Path of the list on which the person looks for what is made here: it begins anew. */
  addsTo?: string;
  /** Asks anew for all that shows money, and points to the payment history when no answer came. */
  movesMoney?: boolean;
  /** Where to look before another try when no answer came. */
  advice?: string;
  /** Tells and keeps the outcome, wherever the person is by now. */
  onSuccess?: (answer: Answer, ...args: Args) => void;
  /**
   * Leads on: navigates, or opens or closes a sheet. Left out when the person has gone elsewhere meanwhile; who has
   * come back to the action on a new screen is led on from there.
   */
  onward?: (answer: Answer, ...args: Args) => void;
  /** Tells the success to whom `onward` does not lead on. */
  doneText?: string;
  /** Gives `true` when it has shown the failure itself; otherwise a toast does. */
  onFailure?: (failure: unknown, situation: { isHere: boolean }, ...args: Args) => unknown;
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
export const leavesOutcomeOpen = isUnanswered;

const LONGEST_SILENCE_MS = 120_000;

/** A component that is mounted and holds an action. */
interface Holder {
  lock: string;
  isFocused: () => boolean;
  onward?: (answer: never, ...args: never) => void;
}
const holders = new Set<Holder>();

interface Place<Args extends unknown[], Answer> {
  isHere: () => boolean;
  /** The `onward` of the screen on which the person has this action before them. */
  findOnward: () => ActionOptions<Args, Answer>['onward'];
}

async function carryOut<Args extends unknown[], Answer>(
  options: ActionOptions<Args, Answer>,
  args: Args,
  { isHere, findOnward }: Place<Args, Answer>,
) {
  const { name, perform, outdates = [], addsTo, movesMoney, onSuccess, doneText, onFailure } = options;
  const session = getSession();
  let isGivenUp = false;

  const explain = (failure: unknown) => {
    const { advice } = options;
    const isOpen = leavesOutcomeOpen(failure) && (movesMoney || advice || isGivenUp);
    const common = `common:commonToastsErrors.${movesMoney ? 'checkHistory' : 'checkOutcome'}` as const;
    processError(failure, isOpen ? (advice ?? translate(common)) : undefined);
  };
  const settle = (tell: () => void, isAnswered = true) => {
    if (session === getSession()) {
      invalidate(...outdates);
      if (addsTo) beginAnew(addsTo);
      if (movesMoney) {
        moneyHasMoved();
        beginAnew(api.user.funds.trans.getRangeUrl);
      }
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

  const succeed = (answer: Answer) => {
    if (session !== getSession()) return false;
    settle(() => {
      onSuccess?.(answer, ...args);
      const onward = isGivenUp ? undefined : findOnward();
      const words = doneText ?? (isGivenUp && !onSuccess && translate('common:statuses.success'));
      if (onward) onward(answer, ...args);
      else if (words) showToastMessage({ type: 'success', title: words });
    }, !!answer);
    return true;
  };
  const fail = (failure: unknown) => {
    if (failure instanceof SessionEndedError) return false;
    logError({ namespace: name, errorObject: failure });
    // Another person is told nothing, and whoever has signed out cannot look what has become of it.
    if (session !== getSession() && (getFxToken() || leavesOutcomeOpen(failure))) return false;
    settle(() => {
      if (onFailure?.(failure, { isHere: isHere() }, ...args) !== true) explain(failure);
    });
    return false;
  };

  const ended = (async () => perform(...args))().then(succeed, (failure) => {
    // That nobody knows the outcome has been said already.
    return isGivenUp && leavesOutcomeOpen(failure) ? false : fail(failure);
  });
  if (options.takesItsTime) return ended;

  let stopWatching = () => {};
  const silence = new Promise<boolean>((resolve) => {
    stopWatching = whenSilent(LONGEST_SILENCE_MS, () => {
      isGivenUp = true;
      resolve(fail(new AxiosError('No answer came', AxiosError.ETIMEDOUT)));
    });
  });
  return Promise.race([ended, silence]).finally(stopWatching);
}

/**
 * A press that changes something at the backend: taken once, busy until the answer, its failure recorded and
 * shown. It ends with the options that it began with, also when its component has gone or shows another record.
 * After two minutes of silence it may be pressed again, with the advice to look first; a late answer is still told.
 */
export function useAction<Args extends unknown[], Answer>(
  options: ActionOptions<Args, Answer>,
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
    const isStanding = (one: Holder) => holders.has(one) && one.lock === lock && one.isFocused();
    const isHere = () => isStanding(holder.current);
    const findOnward = () => {
      if (isHere()) return options.onward;
      // A screen that still stands has only been covered: whatever lies on it was opened for something else.
      if (holders.has(holder.current)) return undefined;
      // Of the same name and key, so it takes the same answer.
      return [...holders].find(isStanding)?.onward as typeof options.onward;
    };
    try {
      return await carryOut(options, args, { isHere, findOnward });
    } finally {
      changeUnderWay((locks) => locks.filter((other) => other !== lock));
    }
  }, []);

  return { run, key: options.key, isBusy: useUnderWay((locks) => locks.includes(lock)) };
}
