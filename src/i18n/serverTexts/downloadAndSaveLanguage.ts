import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getCorrectBackenedData } from './getCorrectBackenedData';
import { getCorrectPersistedLanguageData, saveDataToLocalStore } from './persistedLanguage';

/** Makes a language the stored one, with its texts. Without texts it fails and leaves everything as it was. */
export async function downloadAndSaveLanguage(code: string): Promise<void> {
  const hash = getCorrectPersistedLanguageData(code)?.fxResponsehash;
  const { hashFromBackend, data } = await getCorrectBackenedData(code, hash);
  if (!hashFromBackend) throw new Error(`Failed to download translations for '${code}'`);
  if (data && hashFromBackend !== hash)
    saveDataToLocalStore({ data, hashFromBackend, currentLanguage: code });
  GlobalStorageInstance.set('language', code);
}
