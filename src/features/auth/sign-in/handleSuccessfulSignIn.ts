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

/** Reports a login and its method to the analytics. */
export function logLogin({ countryId, status }: UserInfo, method: 'password' | 'pin' | 'biometry'): void {
  setAnalyticsUserProps({ country_id: String(countryId), kyc_status: status });
  analyticsLogEvent('login', { country_id: countryId, kyc_status: status, method });
}

/** The backend counts the users who have opened the app at least once. */
async function reportFirstOpening(): Promise<void> {
  try {
    const { hasOpenedApp, commitAppOpening } = api.user.mobile;
    if (!(await hasOpenedApp())) await commitAppOpening();
  } catch (error) {
    logError({ namespace: 'reportFirstOpening', errorObject: error });
  }
}

/**
 * Stores the session of the user who has just signed in. Setting the token switches the app to the signed-in screens.
 * The calls after that only inform other services, so their failures are recorded and do not undo the sign-in.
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
