import { logError } from '@/core/errors/logError';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import type { BackendTranslationsResult } from './getCorrectBackenedData';
import { isRecord } from './isRecord';

/** The backend's texts of one language, stored on the device under the language's code. */
export interface PersistedLanguageData {
  fxResponsehash: string;
  /** The texts by full key, such as "common:alerts.cancel". */
  translations: object;
  /** The backend's id of the language. Missing in records of older versions of the app. */
  languageId?: number;
}

const isWellFormed = (stored: unknown): stored is PersistedLanguageData =>
  isRecord(stored) && isRecord(stored.translations) && typeof stored.fxResponsehash === 'string';

/**
 * Returns the stored texts of a language. A malformed record is deleted, so that the next download brings all texts.
 */
export function getCorrectPersistedLanguageData(code: string): PersistedLanguageData | undefined {
  const stored = GlobalStorageInstance.getMap(code);
  if (stored === null) return undefined;
  if (isWellFormed(stored)) return stored;
  GlobalStorageInstance.delete(code);
  const message = `The persisted data for the '${code}' has an incorrect structure. Purging incorrect data.`;
  logError({ namespace: 'useGetTranslation', errorObject: new Error(message) });
  return undefined;
}

export function saveDataToLocalStore({
  data,
  hashFromBackend,
  languageId,
  currentLanguage,
}: BackendTranslationsResult & { currentLanguage: string }): void {
  try {
    GlobalStorageInstance.setMap(currentLanguage, {
      fxResponsehash: hashFromBackend,
      translations: data,
      languageId,
    });
  } catch (failure) {
    logError({ namespace: 'useGetTranslations - saving data to local storage', errorObject: failure });
  }
}
