import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import {
  emailAddress,
  firstAndLastName,
  newPassword,
  requiredNumber,
  requiredText,
} from '@/core/forms/rules';
import { validatePhoneNumber } from '@/core/phone';
import { translate } from '@/i18n';
import { filledCaptcha } from '../components/filledCaptcha';

const phoneNumber = z
  .object({ phoneCode: z.string().optional(), nationalNumber: z.string().optional() })
  .superRefine(({ phoneCode, nationalNumber }, context) => {
    const { error } = validatePhoneNumber(phoneCode, nationalNumber);
    if (!error) return;
    const message =
      error === 'REQUIRED'
        ? translate('common:forms.errors.field_required', {
            field: translate('signUp:phoneNumberInput.label'),
          })
        : translate('common:forms.errors.invalid_number_format');
    context.addIssue({ code: 'custom', message });
  });

export const signUpFormSchema = z.object({
  country: requiredText('signUp:countryInput.label'),
  countryId: requiredNumber('signUp:countryInput.label'),
  email: emailAddress('signUp:emailInput.label'),
  password: newPassword,
  fullName: firstAndLastName('signUp:fullNameInput.label'),
  phoneNumber,
  captcha: filledCaptcha,
  hubSpotMarketingConsent: z.boolean(),
});

export const signUpFormResolver = zodResolver(signUpFormSchema);

export type SignUpValues = z.output<typeof signUpFormSchema>;
