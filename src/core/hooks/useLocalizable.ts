import { useCallback } from 'react';
import type { LocalizableText } from '@/api';
import { getLocalizedValue } from '@/core/utils/text';
import type { TextKey } from '@/i18n/texts';
import { useLanguage } from '@/i18n/useLanguage';

/** Gives the function that picks a server-translated text in the language of the app. */
export function useLocalizable() {
  const { language } = useLanguage();
  return useCallback(
    (text?: Partial<LocalizableText> | null, fallbackKey?: TextKey) =>
      getLocalizedValue(text, language, fallbackKey),
    [language],
  );
}
