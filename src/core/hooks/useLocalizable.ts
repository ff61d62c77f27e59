import { useCallback } from 'react';
import type { LocalizableText } from '@/api';
import { getLocalizedValue } from '@/core/utils/text';
import type { TextKey } from '@/i18n/texts';
import { useLanguage } from '@/i18n/useLanguage';

/** Returns a function that picks the text in the app's language from the translations that the backend sends. */
export function useLocalizable() {
  const { language } = useLanguage();
  return useCallback(
    (text?: Partial<LocalizableText> | null, fallbackKey?: TextKey) =>
      getLocalizedValue(text, language, fallbackKey),
    [language],
  );
}
