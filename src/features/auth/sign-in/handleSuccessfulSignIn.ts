import { api, type SignInResult } from '@/api';
import { setFxToken } from '@/core/stores/auth';
import { clearClosedNotifications } from '@/core/stores/closedNotifications';
import { setUser } from '@/core/stores/userInfo';
import { logError, setAnalyticsUserId, userOnesignalSubscribe } from '@/core/utils';
import { syncCallsUser } from '@/features/calls';
import { errorRecorder } from '@/platform/error-recorder';
import { logLogin } from '../components/logLogin';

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
