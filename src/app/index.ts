import '@/i18n/runtime';
import { env } from '@/core/env';
import { startCrashReporter } from '@/core/errors/logError';
import { startSweepingPickedFiles } from '@/core/files/pickedFiles';
import { onSessionEnd } from '@/core/stores/auth';
import { setupCalls } from '@/features/calls';
import { refreshTextsAhead } from '@/i18n';
import { appRoot } from '@/platform/app-root';
import { bundleUpdates } from '@/platform/bundle-updates';
import { crashReporter } from '@/platform/crash-reporter';
import { fonts } from '@/platform/fonts';
import { webView } from '@/platform/web-view';
import { App } from './App';

startCrashReporter();
if (env.UPDATE_CHECK_URL) bundleUpdates.start(env.UPDATE_CHECK_URL);
startSweepingPickedFiles();
// The next person would find the last one's chat.
onSessionEnd(() => webView.forget());
setupCalls();
fonts.register();
appRoot.register('BrimoraApp', () => {
  refreshTextsAhead();
  return crashReporter.wrap(App);
});
