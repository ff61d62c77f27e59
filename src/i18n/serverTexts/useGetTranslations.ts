import { useEffect, useState } from 'react';
import { getTranslations } from './getTranslations';

let ahead: Promise<void> | undefined;

/** Begins the next refresh now, so that its questions travel while the first screen is being drawn. */
export function refreshTextsAhead(): void {
  ahead = getTranslations();
}

/** Refreshes the texts once and tells when that is over. */
export function useGetTranslations() {
  const [settingTranslationFinished, setSettingTranslationFinished] = useState(false);

  useEffect(() => {
    (ahead ?? getTranslations()).then(() => setSettingTranslationFinished(true));
    ahead = undefined;
  }, []);

  return { settingTranslationFinished };
}
