import { api } from '@/api';
import { validatePhoneNumber } from '@/core/phone';
import { clearPin } from '@/core/stores/auth';
import { setSignInWithBiometry } from '@/core/stores/settings';
import { analyticsLogEvent, logError, setAnalyticsUserId, setAnalyticsUserProps } from '@/core/utils';
import type { SignUpValues } from './signUpFormSchema';

async function logSignUp(countryId: number): Promise<void> {
  try {
    const { id, status } = await api.def.user.user.getCurrentUserInfo();
    setAnalyticsUserId(String(id));
    setAnalyticsUserProps({ country_id: String(countryId), kyc_status: status });
    analyticsLogEvent('sign_up', { country_id: countryId, method: 'default' });
  } catch (error) {
    logError({ namespace: 'logSignUp', errorObject: error });
  }
}

/** Signs the new person in as well: the answer carries the session token, which the HTTP core stores. */
export async function register({ captcha, phoneNumber, country: _, ...values }: SignUpValues): Promise<void> {
  const { e164PhoneNumber } = validatePhoneNumber(phoneNumber.phoneCode, phoneNumber.nationalNumber);
  await api.user.user.register({
    ...values,
    captchaId: captcha.id,
    captchaAnswer: captcha.code,
    phone: e164PhoneNumber,
  });
  // At once: the app is on its way to the PIN gate, which must not ask for the PIN of whoever had this phone before.
  clearPin();
  setSignInWithBiometry(false);
  logSignUp(values.countryId);
}
