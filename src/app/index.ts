import '@/i18n/runtime';
import { env } from '@/core/env';
import { startCrashReporter, warn } from '@/core/errors/logError';
import { startSweepingPickedFiles } from '@/core/files/pickedFiles';
import { forgetCodes } from '@/core/hooks/useSentCode';
import { onSessionEnd } from '@/core/stores/auth';
import { setupCalls } from '@/features/calls';
import { refreshTextsAhead } from '@/i18n';
import { appRoot } from '@/platform/app-root';
import { bundleUpdates } from '@/platform/bundle-updates';
import { crashReporter } from '@/platform/crash-reporter';
import { fonts } from '@/platform/fonts';
import { webView } from '@/platform/web-view';
import { App } from './App';

const SCREENS_ARE_GONE_MS = 2000;

startCrashReporter();
if (env.UPDATE_CHECK_URL) bundleUpdates.start(env.UPDATE_CHECK_URL);
startSweepingPickedFiles();
onSessionEnd(() => {
  forgetCodes();
  // Otherwise the next user would find the previous user's chat.
  const forget = () => webView.forget().catch((error) => warn('The web pages were not forgotten:', error));
  forget();
  // A page that was still open may have stored more data before its screen was unmounted.
  setTimeout(forget, SCREENS_ARE_GONE_MS);
});
setupCalls();
fonts.register();
appRoot.register('BrimoraApp', () => {
  refreshTextsAhead();
  return crashReporter.wrap(App);
});
