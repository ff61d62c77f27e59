import { env } from '@/core/env';
import { warn } from '@/core/errors/warn';
import { bundleUpdates } from '@/platform/bundle-updates';
import { findRequiredPackage } from './findRequiredPackage';
import { resetUpdateStore, setPhase, useUpdateStore } from './useUpdateStore';
import { withinTime } from './withinTime';

const QUESTION_MS = 10_000;
/** A bundle that can wait is there for the next start, however slowly it comes. */
const OPTIONAL_DOWNLOAD_MS = 15_000;
const FORCED_DOWNLOAD_MS = 180_000;

/** Gives whether the app must be installed anew. */
async function runBinaryUpdatePolicy(): Promise<boolean> {
  setPhase('checking-binary');
  try {
    const required = await withinTime(QUESTION_MS, findRequiredPackage(QUESTION_MS));
    if (required) useUpdateStore.setState({ ...required, phase: 'update-required' });
    return required !== null;
  } catch (error) {
    warn('Binary update check failed:', error);
    return false;
  }
}

/** Gives whether the app starts anew. */
async function runBundleUpdatePolicy(): Promise<boolean> {
  setPhase('checking-bundle');
  try {
    const update = await withinTime(QUESTION_MS, bundleUpdates.find());
    if (!update) return false;
    setPhase('downloading');
    const download = update.download((bundleProgress) => useUpdateStore.setState({ bundleProgress }));
    await withinTime(update.isForced ? FORCED_DOWNLOAD_MS : OPTIONAL_DOWNLOAD_MS, download);
    if (!update.isForced) return false;
    setPhase('restarting');
    await bundleUpdates.restart();
    return true;
  } catch (error) {
    warn('[BundleUpdate] Bundle update check failed:', error);
    return false;
  }
}

/** Looks for a newer version of the app. Whatever fails on the way, the person gets in. */
export async function runUpdatePolicy(): Promise<void> {
  resetUpdateStore();
  const isReplaced =
    env.ENV === 'prod' && ((await runBinaryUpdatePolicy()) || (await runBundleUpdatePolicy()));
  if (!isReplaced) setPhase('up-to-date');
}
