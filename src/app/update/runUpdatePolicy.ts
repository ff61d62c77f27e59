import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { restartApp } from '@/core/links/restartApp';
import { bundleUpdates } from '@/platform/bundle-updates';
import { foreground } from '@/platform/foreground';
import { withTimeout } from '@/platform/withTimeout';
import { checkBinaryUpdate, UPDATE_CHECK_TIMEOUT_MS } from './checkBinaryUpdate';
import { getUpdateState, type UpdateState } from './useUpdateStore';

/**
 * How long the splash screen waits for an optional bundle. Its download continues, and the next start uses the
 * bundle.
 */
const OPTIONAL_DOWNLOAD_TIMEOUT_MS = 15_000;
const FORCED_DOWNLOAD_TIMEOUT_MS = 180_000;

type Tell = (news: (store: UpdateState) => void) => void;

/** Returns whether the user has to install a new package. */
async function runBinaryUpdatePolicy(tell: Tell): Promise<boolean> {
  tell(({ setPhase }) => setPhase('checking-binary'));
  try {
    const required = await checkBinaryUpdate();
    if (!required) return false;
    const { downloadUrl, checksum, releaseNotes } = required;
    tell(({ setBinaryUpdate, setPhase }) => {
      setBinaryUpdate(true, downloadUrl, checksum, releaseNotes);
      setPhase('update-required');
    });
    return true;
  } catch (error) {
    warn('Binary update check failed:', error);
    return false;
  }
}

/** Returns whether the app restarts. */
async function runBundleUpdatePolicy(tell: Tell, screen: AbortSignal, isBroken: boolean): Promise<boolean> {
  tell(({ setPhase }) => setPhase('checking-bundle'));
  try {
    const update = await withTimeout(UPDATE_CHECK_TIMEOUT_MS, bundleUpdates.find());
    if (!update) return false;
    tell(({ setBundleUpdate, setPhase }) => {
      setBundleUpdate(true);
      setPhase('downloading');
    });
    const isForced = update.isForced || isBroken;
    const download = update.download((progress) =>
      tell(({ setBundleProgress }) => setBundleProgress(progress)),
    );
    await withTimeout(isForced ? FORCED_DOWNLOAD_TIMEOUT_MS : OPTIONAL_DOWNLOAD_TIMEOUT_MS, download);
    if (!isForced) return false;
    await foreground();
    if (screen.aborted) return false;
    tell(({ setPhase }) => setPhase('restarting'));
    await restartApp();
    return true;
  } catch (error) {
    warn('[BundleUpdate] Bundle update check failed:', error);
    return false;
  }
}

/**
 * Looks for a newer version of the app. No failure keeps the user out of the app. `screen` is aborted when the screen
 * that waits is left early, as for a call: the search then neither restarts the app nor changes the state that the
 * next splash screen reads. An app that `isBroken` restarts with every new bundle, as with a forced one.
 */
export async function runUpdatePolicy(screen: AbortSignal, isBroken = false): Promise<void> {
  const tell: Tell = (news) => {
    if (!screen.aborted) news(getUpdateState());
  };
  getUpdateState().reset();
  const isReplaced =
    env.ENV === 'prod' &&
    ((await runBinaryUpdatePolicy(tell)) || (await runBundleUpdatePolicy(tell, screen, isBroken)));
  if (!isReplaced) tell(({ setPhase }) => setPhase('up-to-date'));
}
