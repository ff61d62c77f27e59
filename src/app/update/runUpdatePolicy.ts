import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { restartApp } from '@/core/links/restartApp';
import { bundleUpdates } from '@/platform/bundle-updates';
import { inTime } from '@/platform/inTime';
import { checkBinaryUpdate } from './checkBinaryUpdate';
import { getUpdateState, type UpdateState } from './useUpdateStore';

const QUESTION_MS = 10_000;
/** A bundle that can wait is there for the next start, however slowly it comes. */
const OPTIONAL_DOWNLOAD_MS = 15_000;
const FORCED_DOWNLOAD_MS = 180_000;

type Tell = (news: (store: UpdateState) => void) => void;

/** Gives whether the app must be installed anew. */
async function runBinaryUpdatePolicy(tell: Tell): Promise<boolean> {
  tell(({ setPhase }) => setPhase('checking-binary'));
  try {
    const required = await inTime(QUESTION_MS, checkBinaryUpdate(QUESTION_MS));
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

/** Gives whether the app starts anew. */
async function runBundleUpdatePolicy(tell: Tell, splash: AbortSignal): Promise<boolean> {
  tell(({ setPhase }) => setPhase('checking-bundle'));
  try {
    const update = await inTime(QUESTION_MS, bundleUpdates.find());
    if (!update) return false;
    tell(({ setBundleUpdate, setPhase }) => {
      setBundleUpdate(true);
      setPhase('downloading');
    });
    const download = update.download((progress) =>
      tell(({ setBundleProgress }) => setBundleProgress(progress)),
    );
    await inTime(update.isForced ? FORCED_DOWNLOAD_MS : OPTIONAL_DOWNLOAD_MS, download);
    if (!update.isForced || splash.aborted) return false;
    tell(({ setPhase }) => setPhase('restarting'));
    await restartApp(bundleUpdates.restart);
    return true;
  } catch (error) {
    warn('[BundleUpdate] Bundle update check failed:', error);
    return false;
  }
}

/**
 * Looks for a newer version of the app. Whatever fails on the way, the person gets in. Once the splash is gone,
 * as for a call, the search neither restarts the app under the person nor speaks for the next splash.
 */
export async function runUpdatePolicy(splash: AbortSignal): Promise<void> {
  const tell: Tell = (news) => {
    if (!splash.aborted) news(getUpdateState());
  };
  getUpdateState().reset();
  const isReplaced =
    env.ENV === 'prod' &&
    ((await runBinaryUpdatePolicy(tell)) || (await runBundleUpdatePolicy(tell, splash)));
  if (!isReplaced) tell(({ setPhase }) => setPhase('up-to-date'));
}
