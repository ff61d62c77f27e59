import { useEffect, useState } from 'react';
import { getTranslations } from './getTranslations';

/** Refreshes the texts once and tells when that is over. */
export function useGetTranslations() {
  const [settingTranslationFinished, setSettingTranslationFinished] = useState(false);

  useEffect(() => {
    getTranslations().then(() => setSettingTranslationFinished(true));
  }, []);

  return { settingTranslationFinished };
}
