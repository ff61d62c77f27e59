import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { emailAddress } from '@/core/forms/rules';
import { filledCaptcha } from '../components/filledCaptcha';

export const signInFormSchema = z.object({
  email: emailAddress('signUp:emailInput.label'),
  password: z.string({ error: '' }).min(8, { error: '' }).max(15, { error: '' }),
  rememberMe: z.boolean().optional(),
});

/** A code that is not asked for may stand half typed: the field stays while another address is entered. */
export const getSignInSchema = (captchaRequired: boolean) =>
  signInFormSchema.extend({
    captcha: captchaRequired ? filledCaptcha : filledCaptcha.optional().catch(undefined),
  });

const withCaptcha = zodResolver(getSignInSchema(true));
const withoutCaptcha = zodResolver(getSignInSchema(false));

export const getSignInFormResolver = (captchaRequired: boolean) =>
  captchaRequired ? withCaptcha : withoutCaptcha;
