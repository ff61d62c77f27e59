import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { api, type CaptchaRequirement } from '@/api';
import { useAppStateChange } from '@/core/hooks';
import { dateKit, logError } from '@/core/utils';
import type { Lookup } from '@/i18n';

/** What the backend says of sign-in with one address, as it was typed: letter case and blanks included. */
export interface SignInSecurityStatus extends CaptchaRequirement {
  email: string;
}

const ASK_AGAIN_AFTER_MS = 5000;
/** Nobody can sign in while a question runs, and a connection may die without a word. */
const GIVE_UP_AFTER_MS = 15_000;
const MINUTE_MS = 60_000;
/** A timer with a longer wait goes off at once. */
const LONGEST_WAIT_MS = 2 ** 31 - 1;

const wantsCaptcha = (status?: SignInSecurityStatus) => Boolean(status?.captchaRequired && !status.blocked);

export function useSignInSecurityStatus({ email, t }: { email: string; t: Lookup<'signIn'> }) {
  const [securityStatus, setSecurityStatus] = useState<SignInSecurityStatus>();
  const [isResolvingSecurityStatus, setIsResolving] = useState(false);
  const [captchaRefreshCount, setCaptchaRefreshCount] = useState(0);
  const [captchaResetVersion, setCaptchaResetVersion] = useState(0);

  // Answers are late: these say what holds when one arrives, whichever drawing had asked.
  const latest = useRef({ request: 0, email, status: securityStatus });
  latest.current.email = email;

  const resetCaptcha = () => setCaptchaResetVersion((version) => version + 1);
  const renewCaptcha = () => {
    resetCaptcha();
    setCaptchaRefreshCount((count) => count + 1);
  };

  const apply = (status: SignInSecurityStatus) => {
    const before = latest.current.status;
    const goesOn = wantsCaptcha(before) && before?.email === status.email;
    if (!wantsCaptcha(status)) resetCaptcha();
    else if (!goesOn) renewCaptcha();
    latest.current.status = status;
    setSecurityStatus(status);
  };

  /** Gives nothing when the address or a newer question has overtaken the answer. */
  const resolveSecurityStatus = async (asked: string): Promise<SignInSecurityStatus | undefined> => {
    latest.current.request += 1;
    const { request } = latest.current;
    const isLatest = () => request === latest.current.request;
    setIsResolving(true);
    try {
      const answer = await api.def.user.user.captchaRequired(asked, { timeout: GIVE_UP_AFTER_MS });
      const status = { email: asked, ...answer };
      if (!isLatest() || asked !== latest.current.email) return undefined;
      apply(status);
      return status;
    } finally {
      if (isLatest()) setIsResolving(false);
    }
  };

  const isCurrentEmailStatusFresh = email !== '' && securityStatus?.email === email;
  const isCurrentEmailBlocked = isCurrentEmailStatusFresh && securityStatus.blocked;
  const blockedUntil = isCurrentEmailBlocked ? securityStatus.blockedUntil : undefined;

  const recheck = useEffectEvent(() => resolveSecurityStatus(email));
  useEffect(() => {
    if (!blockedUntil) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const checkAfter = (wait: number) => {
      timer = setTimeout(async () => {
        const status = await recheck().catch((error) => {
          logError({ namespace: 'SignInForm.autoResolveSecurityStatus', errorObject: error });
        });
        if (isCurrent && status?.blocked !== false) checkAfter(ASK_AGAIN_AFTER_MS);
      }, wait);
    };
    checkAfter(Math.min(Math.max(0, dateKit(blockedUntil).diff()), LONGEST_WAIT_MS));
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [blockedUntil]);

  useAppStateChange({
    onAppBecomeActive: () => {
      if (!isCurrentEmailBlocked) return;
      resolveSecurityStatus(email).catch((error) =>
        logError({ namespace: 'SignInForm.resolveSecurityStatusOnAppActive', errorObject: error }),
      );
    },
  });

  useClock(isCurrentEmailBlocked);
  const blockedMessage = () => {
    if (!isCurrentEmailBlocked) return '';
    if (!blockedUntil) return t('blocked');
    const end = dateKit(blockedUntil);
    const count = Math.max(1, Math.ceil(end.diff() / MINUTE_MS));
    return t('blockedUntil', { count, time: end.format('HH:mm') });
  };

  const shouldShowCaptcha = wantsCaptcha(securityStatus);

  return {
    securityStatus,
    isCurrentEmailStatusFresh,
    isCurrentEmailBlocked,
    isCurrentEmailCaptchaRequired: isCurrentEmailStatusFresh && shouldShowCaptcha,
    shouldShowCaptcha,
    captchaEmail: (shouldShowCaptcha && securityStatus?.email) || '',
    blockedMessage: blockedMessage(),
    captchaRefreshCount,
    captchaResetVersion,
    isResolvingSecurityStatus,
    resolveSecurityStatus,

    handleEmailBlurSecurityCheck: (isValid: boolean, left: string) => {
      if (!isValid || !left || latest.current.status?.email === left) return;
      resolveSecurityStatus(left).catch((error) =>
        logError({ namespace: 'SignInForm.handleEmailBlur', errorObject: error }),
      );
    },

    /** A captcha serves one attempt. */
    refreshCaptchaAfterSignInRequest: (used: string) => {
      if (used === latest.current.email) renewCaptcha();
    },
  };
}

/** Draws the component anew every second. */
function useClock(isRunning: boolean) {
  const [, setTick] = useState(0);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setTick((tick) => tick + 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
}
