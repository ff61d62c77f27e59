import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { setLanguage } from './setLanguage';

/** The language and direction that the person chose, as they are stored when the component runs. */
export const useLanguage = () => ({
  language: GlobalStorageInstance.get('language') ?? 'en',
  isRTL: GlobalStorageInstance.get('isRTL') === 'true',
  setLanguage,
});
