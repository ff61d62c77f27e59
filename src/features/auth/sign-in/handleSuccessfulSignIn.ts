import { api, type SignInResult, type UserInfo } from '@/api';
import { setFxToken } from '@/core/stores/auth';
import { clearClosedNotifications } from '@/core/stores/closedNotifications';
import { setUser } from '@/core/stores/userInfo';
import {
  analyticsLogEvent,
  logError,
  setAnalyticsUserId,
  setAnalyticsUserProps,
  userOnesignalSubscribe,
} from '@/core/utils';
import { syncCallsUser } from '@/features/calls';
import { errorRecorder } from '@/platform/error-recorder';

/** Tells the analytics that someone got in, and by what. */
export function logLogin({ countryId, status }: UserInfo, method: 'password' | 'pin' | 'biometry'): void {
  setAnalyticsUserProps({ country_id: String(countryId), kyc_status: status });
  analyticsLogEvent('login', { country_id: countryId, kyc_status: status, method });
}

/** The backend counts the people who have opened the app at least once. */
async function reportFirstOpening(): Promise<void> {
  try {
    const { hasOpenedApp, commitAppOpening } = api.user.mobile;
    if (!(await hasOpenedApp())) await commitAppOpening();
  } catch (error) {
    logError({ namespace: 'reportFirstOpening', errorObject: error });
  }
}

/**
 * Makes the app that of the person who has just signed in. The stored token moves it on to the signed-in side;
 * what is told to others after that is recorded when it fails, and never undoes the sign-in.
 */
export function handleSuccessfulSignIn(result: SignInResult): void {
  const { id, email, domain, preRegistration, token } = result;
  clearClosedNotifications();
  setUser(result);
  if (!token) return;

  setAnalyticsUserId(String(id));
  logLogin(result, 'password');
  errorRecorder.setUserId(String(id));
  errorRecorder.setAttribute('email', email);
  errorRecorder.setAttribute('domain', domain);

  setFxToken(token);
  userOnesignalSubscribe(result);
  if (preRegistration) return;
  reportFirstOpening();
  syncCallsUser();
}
