import { useEffect, useState } from 'react';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getTranslations } from './getTranslations';

/** Newer texts that take longer come with the screens that are drawn after them. */
const PATIENCE_MS = 2000;

const hasStoredTexts = () =>
  GlobalStorageInstance.get(GlobalStorageInstance.get('language') || 'en') !== undefined;

let ahead: Promise<void> | undefined;

/** Begins the next refresh now, so that its questions travel while the first screen is being drawn. */
export function refreshTextsAhead(): void {
  ahead = getTranslations();
}

/** Refreshes the texts once and tells when the first screen need not wait for them any more. */
export function useGetTranslations() {
  const [settingTranslationFinished, setSettingTranslationFinished] = useState(false);

  useEffect(() => {
    const finish = () => setSettingTranslationFinished(true);
    const patience = hasStoredTexts() ? setTimeout(finish, PATIENCE_MS) : undefined;
    (ahead ?? getTranslations()).then(finish);
    ahead = undefined;
    return () => clearTimeout(patience);
  }, []);

  return { settingTranslationFinished };
}
