import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { api } from '@/api';
import {
  emailAddress,
  firstAndLastName,
  newPassword,
  phoneParts,
  requiredNumber,
  requiredText,
} from '@/core/forms/rules';
import { clearPin } from '@/core/stores/auth';
import { setSignInWithBiometry } from '@/core/stores/settings';
import {
  analyticsLogEvent,
  logError,
  setAnalyticsUserId,
  setAnalyticsUserProps,
  validatePhoneNumber,
} from '@/core/utils';
import { filledCaptcha } from '../components/CaptchaField';

const signUpFormSchema = z.object({
  country: requiredText('signUp:countryInput.label'),
  countryId: requiredNumber('signUp:countryInput.label'),
  email: emailAddress('signUp:emailInput.label'),
  password: newPassword,
  fullName: firstAndLastName('signUp:fullNameInput.label'),
  phoneNumber: phoneParts('signUp:phoneNumberInput.label'),
  captcha: filledCaptcha,
  hubSpotMarketingConsent: z.boolean(),
});

export const signUpFormResolver = zodResolver(signUpFormSchema);

type SignUpValues = z.output<typeof signUpFormSchema>;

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

/** Registers the user and signs them in: the response contains the session token, which the HTTP core stores. */
export async function register({ captcha, phoneNumber, country: _, ...values }: SignUpValues): Promise<void> {
  const { e164PhoneNumber } = validatePhoneNumber(phoneNumber.phoneCode, phoneNumber.nationalNumber);
  await api.user.user.register({
    ...values,
    captchaId: captcha.id,
    captchaAnswer: captcha.code,
    phone: e164PhoneNumber,
  });
  // The PIN is cleared immediately. The app is about to open the PIN screen, which must not ask for the PIN of the
  // device's previous user.
  clearPin();
  setSignInWithBiometry(false);
  logSignUp(values.countryId);
}
