import { useEffect, useState } from 'react';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getTranslations } from './getTranslations';

/**
 * How long the splash screen waits when older texts are stored. Texts that arrive later appear on the screens that
 * are rendered afterwards.
 */
const TEXTS_TIMEOUT_MS = 2000;
/** The first start waits longer, and then continues with the texts of the installed version. */
const FIRST_START_TIMEOUT_MS = 10_000;

const hasStoredTexts = () =>
  GlobalStorageInstance.get(GlobalStorageInstance.get('language') || 'en') !== undefined;

let ahead: Promise<void> | undefined;

/**
 * Starts the refresh that `useGetTranslations` then waits for, so that its requests are in flight while the first
 * screen renders.
 */
export function refreshTextsAhead(): void {
  ahead = getTranslations();
}

/**
 * Refreshes the texts once. `settingTranslationFinished` becomes true when the first screen need not wait any longer.
 */
export function useGetTranslations() {
  const [settingTranslationFinished, setSettingTranslationFinished] = useState(false);

  useEffect(() => {
    const finish = () => setSettingTranslationFinished(true);
    const timer = setTimeout(finish, hasStoredTexts() ? TEXTS_TIMEOUT_MS : FIRST_START_TIMEOUT_MS);
    (ahead ?? getTranslations()).then(finish);
    ahead = undefined;
    return () => clearTimeout(timer);
  }, []);

  return { settingTranslationFinished };
}
