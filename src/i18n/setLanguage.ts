import { restartApp } from '@/core/links/restartApp';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { direction } from '@/platform/direction';
import { isRightToLeft } from './runtime';
import { downloadAndSaveLanguage } from './serverTexts';

/** The restart ends the process, but React Native and the push SDK need some time to store the new language. */
const RESTART_DELAY = 1000;

/** Restarts the app in another language. When the texts cannot be downloaded, it throws and changes nothing. */
export async function setLanguage(code: string): Promise<void> {
  await downloadAndSaveLanguage(code);
  const isRTL = isRightToLeft(code);
  direction.set(isRTL);
  GlobalStorageInstance.set('isRTL', String(isRTL));
  restartApp(RESTART_DELAY);
}
