import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getCorrectBackenedData } from './getCorrectBackenedData';
import { getCorrectPersistedLanguageData, saveDataToLocalStore } from './persistedLanguage';

/** Downloads a language's texts and makes it the stored language. Without texts, it throws and changes nothing. */
export async function downloadAndSaveLanguage(code: string): Promise<void> {
  const hash = getCorrectPersistedLanguageData(code)?.fxResponsehash;
  const answer = await getCorrectBackenedData(code, hash);
  if (!answer.hashFromBackend) throw new Error(`Failed to download translations for '${code}'`);
  if (answer.data && answer.hashFromBackend !== hash)
    saveDataToLocalStore({ ...answer, currentLanguage: code });
  GlobalStorageInstance.set('language', code);
}
