import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { api, type CaptchaRequirement } from '@/api';
import { useAppStateChange, useNow } from '@/core/hooks';
import { dateKit, logError } from '@/core/utils';
import type { Lookup } from '@/i18n';

/**
 * The backend's sign-in requirements for one email address. `email` is the address exactly as typed, including letter
 * case and spaces.
 */
interface SignInSecurityStatus extends CaptchaRequirement {
  email: string;
}

const ASK_AGAIN_AFTER_MS = 5000;
/** The user cannot sign in while this request is pending, and a dead connection may never report an error. */
const CHECK_TIMEOUT_MS = 15_000;
const MINUTE_MS = 60_000;

const wantsCaptcha = (status?: SignInSecurityStatus) => Boolean(status?.captchaRequired && !status.blocked);

export function useSignInSecurityStatus({ email, t }: { email: string; t: Lookup<'signIn'> }) {
  const [securityStatus, setSecurityStatus] = useState<SignInSecurityStatus>();
  const [isResolvingSecurityStatus, setIsResolving] = useState(false);
  const [captchaRefreshCount, setCaptchaRefreshCount] = useState(0);
  const [captchaResetVersion, setCaptchaResetVersion] = useState(0);

  // A response may arrive after further renders. This ref holds the current values, so that the handler can detect an
  // outdated response.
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

  /**
   * Requests the status of an address. Returns `undefined` if the address has changed or a newer request was sent in
   * the meantime.
   */
  const resolveSecurityStatus = async (asked: string): Promise<SignInSecurityStatus | undefined> => {
    latest.current.request += 1;
    const { request } = latest.current;
    const isLatest = () => request === latest.current.request;
    setIsResolving(true);
    try {
      const response = await api.def.user.user.captchaRequired(asked, { timeout: CHECK_TIMEOUT_MS });
      const status = { email: asked, ...response };
      if (!isLatest() || asked !== latest.current.email) return undefined;
      apply(status);
      return status;
    } finally {
      if (isLatest()) setIsResolving(false);
    }
  };

  const isCurrentEmailStatusFresh = email !== '' && securityStatus?.email === email;
  const isCurrentEmailBlocked = isCurrentEmailStatusFresh && securityStatus.blocked;
  const block = isCurrentEmailBlocked ? securityStatus : undefined;
  const blockedUntil = block?.blockedUntil;

  const recheck = useEffectEvent(() => resolveSecurityStatus(email));
  const shortestWait = useRef(0);
  // Runs again after each response, because the response may name another end.
  useEffect(() => {
    if (!block?.blockedUntil) {
      shortestWait.current = 0;
      return;
    }
    let isCurrent = true;
    const check = async () => {
      shortestWait.current = ASK_AGAIN_AFTER_MS;
      await recheck().catch((error) => {
        logError({ namespace: 'SignInForm.autoResolveSecurityStatus', errorObject: error });
      });
      if (isCurrent) timer = setTimeout(check, ASK_AGAIN_AFTER_MS);
    };
    // On a phone whose clock is slow, the block would last longer. So the backend is asked at least once a minute.
    const untilEnd = Math.min(dateKit(block.blockedUntil).diff() || 0, MINUTE_MS);
    let timer = setTimeout(check, Math.max(shortestWait.current, untilEnd));
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [block]);

  useAppStateChange({
    onAppBecomeActive: () => {
      if (!isCurrentEmailBlocked) return;
      resolveSecurityStatus(email).catch((error) =>
        logError({ namespace: 'SignInForm.resolveSecurityStatusOnAppActive', errorObject: error }),
      );
    },
  });

  // The message names the minutes that are left.
  useNow(isCurrentEmailBlocked && 1000);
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

    /** A captcha is valid for one attempt only. */
    refreshCaptchaAfterSignInRequest: (used: string) => {
      if (used === latest.current.email) renewCaptcha();
    },
  };
}
