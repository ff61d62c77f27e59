import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { emailAddress } from '@/core/forms/rules';
import { filledCaptcha } from '../components/filledCaptcha';

export const forgotPasswordSchema = z.object({
  email: emailAddress('signUp:emailInput.label'),
  captcha: filledCaptcha,
});

export const forgotPasswordResolver = zodResolver(forgotPasswordSchema);
