import { SPECIAL_SYMBOL_PATTERN } from '@/core/forms/tradingPassword';
import type { TextKey } from '@/i18n';

interface Rule {
  text: Extract<TextKey, `signUp:passwordInput.passwordRequirements.${string}`>;
  isMet: (password: string) => boolean;
}

const BASIC: Rule[] = [
  {
    text: 'signUp:passwordInput.passwordRequirements.first',
    isMet: ({ length }) => length >= 8 && length <= 15,
  },
  {
    text: 'signUp:passwordInput.passwordRequirements.second',
    isMet: (password) => /[a-z]/.test(password) && /[A-Z]/.test(password),
  },
  {
    text: 'signUp:passwordInput.passwordRequirements.third',
    isMet: (password) => /[a-zA-Z]/.test(password) && /\d/.test(password),
  },
];

const SPECIAL_SYMBOL: Rule = {
  text: 'signUp:passwordInput.passwordRequirements.fourth',
  isMet: (password) => SPECIAL_SYMBOL_PATTERN.test(password),
};

export const passwordRules = (withSpecialSymbol: boolean) =>
  withSpecialSymbol ? [...BASIC, SPECIAL_SYMBOL] : BASIC;

export const hasForbiddenSymbol = (password: string) => /[^a-zA-Z\d!@#$%^&*().]/.test(password);
