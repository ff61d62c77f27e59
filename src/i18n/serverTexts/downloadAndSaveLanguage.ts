import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getCorrectBackenedData } from './getCorrectBackenedData';
import { getCorrectPersistedLanguageData, saveDataToLocalStore } from './persistedLanguage';

/** Downloads a language's texts and makes it the stored language. Without texts, it throws and changes nothing. */
export async function downloadAndSaveLanguage(code: string): Promise<void> {
  const hash = getCorrectPersistedLanguageData(code)?.fxResponsehash;
  const response = await getCorrectBackenedData(code, hash);
  if (!response.hashFromBackend) throw new Error(`Failed to download translations for '${code}'`);
  if (response.data && response.hashFromBackend !== hash)
    saveDataToLocalStore({ ...response, currentLanguage: code });
  GlobalStorageInstance.set('language', code);
}
