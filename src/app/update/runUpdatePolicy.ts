import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { bundleUpdates } from '@/platform/bundle-updates';
import { checkBinaryUpdate } from './checkBinaryUpdate';
import { resetUpdateStore, type UpdateState, useUpdateStore } from './useUpdateStore';

/** Fails when the work takes longer. The work itself goes on. */
function withinTime<Result>(milliseconds: number, work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${milliseconds} ms`)), milliseconds);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

const QUESTION_MS = 10_000;
/** A bundle that can wait is there for the next start, however slowly it comes. */
const OPTIONAL_DOWNLOAD_MS = 15_000;
const FORCED_DOWNLOAD_MS = 180_000;

type Tell = (news: Partial<UpdateState>) => void;

/** Gives whether the app must be installed anew. */
async function runBinaryUpdatePolicy(tell: Tell): Promise<boolean> {
  tell({ phase: 'checking-binary' });
  try {
    const required = await withinTime(QUESTION_MS, checkBinaryUpdate(QUESTION_MS));
    if (required) tell({ ...required, phase: 'update-required' });
    return required !== null;
  } catch (error) {
    warn('Binary update check failed:', error);
    return false;
  }
}

/** Gives whether the app starts anew. */
async function runBundleUpdatePolicy(tell: Tell, splash: AbortSignal): Promise<boolean> {
  tell({ phase: 'checking-bundle' });
  try {
    const update = await withinTime(QUESTION_MS, bundleUpdates.find());
    if (!update) return false;
    tell({ phase: 'downloading' });
    const download = update.download((bundleProgress) => tell({ bundleProgress }));
    await withinTime(update.isForced ? FORCED_DOWNLOAD_MS : OPTIONAL_DOWNLOAD_MS, download);
    if (!update.isForced || splash.aborted) return false;
    tell({ phase: 'restarting' });
    await bundleUpdates.restart();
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
    if (!splash.aborted) useUpdateStore.setState(news);
  };
  resetUpdateStore();
  const isReplaced =
    env.ENV === 'prod' &&
    ((await runBinaryUpdatePolicy(tell)) || (await runBundleUpdatePolicy(tell, splash)));
  if (!isReplaced) tell({ phase: 'up-to-date' });
}
