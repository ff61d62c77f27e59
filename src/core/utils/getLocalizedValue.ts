import type { LocalizableText } from '@/api';
import type { TextKey } from '@/i18n/texts';
import { translate } from '@/i18n/translate';

/** A text that the server translates, in the person's language or the nearest thing to it. */
export const getLocalizedValue = (
  text: Partial<LocalizableText> | null | undefined,
  language: string,
  fallbackKey?: TextKey,
): string =>
  text?.translations?.[language] || (fallbackKey && translate(fallbackKey)) || text?.translations?.en || '';
