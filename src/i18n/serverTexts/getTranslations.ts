import { logError } from '@/core/errors/logError';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { addNamespacedResources } from './addNamespacedResources';
import { getCorrectBackenedData } from './getCorrectBackenedData';
import { getCorrectPersistedLanguageData, saveDataToLocalStore } from './persistedLanguage';

/** Updates the current language's texts from the backend. Never rejects, because the splash screen waits for it. */
export async function getTranslations(): Promise<void> {
  try {
    const currentLanguage = GlobalStorageInstance.get('language') || 'en';
    const hash = getCorrectPersistedLanguageData(currentLanguage)?.fxResponsehash;
    const response = await getCorrectBackenedData(currentLanguage, hash, 1);
    if (!response.hashFromBackend || !response.data || response.hashFromBackend === hash) return;
    addNamespacedResources(response.data, currentLanguage);
    saveDataToLocalStore({ ...response, currentLanguage });
  } catch (failure) {
    logError({ namespace: 'useGetTranslation', errorObject: failure });
  }
}
