import type { LocalizableText, UserInfo } from '@/api';
import type { TextKey } from '@/i18n/texts';
import { translate } from '@/i18n/translate';

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The backend may leave out either name. */
export const fullNameOf = (person?: Partial<Pick<UserInfo, 'firstName' | 'lastName'>> | null) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(' ').trim();

export const validateEmailAddress = (text: string) => /^[\w.+-]+@[a-zA-Z\d.-]+\.[a-zA-Z]{2,6}$/.test(text);

/**
 * Returns the backend's text in the given language, else the text under `fallbackKey`, else the English text of the
 * backend.
 */
export const getLocalizedValue = (
  text: Partial<LocalizableText> | null | undefined,
  language: string,
  fallbackKey?: TextKey,
): string =>
  text?.translations?.[language] || (fallbackKey && translate(fallbackKey)) || text?.translations?.en || '';

/** Escapes a text for an HTML attribute in double quotes. */
export const escapeHtml = (value: string) =>
  value.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
