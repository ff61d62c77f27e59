import { restartApp } from '@/core/links/restartApp';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { direction } from '@/platform/direction';
import { downloadAndSaveLanguage } from './serverTexts';

const RESTART_DELAY = 100;

/** Restarts the app in another language. When its texts cannot be had, it fails and nothing changes. */
export async function setLanguage(code: string): Promise<void> {
  await downloadAndSaveLanguage(code);
  const isRTL = code === 'ar';
  direction.set(isRTL);
  GlobalStorageInstance.set('isRTL', String(isRTL));
  setTimeout(restartApp, RESTART_DELAY);
}
