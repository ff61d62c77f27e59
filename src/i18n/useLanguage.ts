import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { setLanguage } from './setLanguage';

/** The stored language and text direction of the user, read at each render. */
export const useLanguage = () => ({
  language: GlobalStorageInstance.get('language') ?? 'en',
  isRTL: GlobalStorageInstance.get('isRTL') === 'true',
  setLanguage,
});
