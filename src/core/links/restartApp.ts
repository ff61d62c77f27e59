import { navigationRef } from '@/core/navigation/navigationRef';
import type { AuthStackParams } from '@/core/navigation/params';
import { AuthStackScreens } from '@/core/navigation/routes';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getWaitingLink, useDeeplinksInfo } from '@/core/stores/deeplinks';
import { foreground } from '@/platform/foreground';
import { restart } from '@/platform/restart';

const KEPT_LINK = 'keptLink';

/** Returns the recovery link whose screen is open. The link counts as pending until the new password has been set. */
function recoveryOnScreen(): string | null {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (route?.name !== AuthStackScreens.NewPasswordSetting) return null;
  // The types of React Navigation 7.5 do not connect the name of `getCurrentRoute()` with its parameters.
  const { id, secret } = route.params as AuthStackParams[typeof AuthStackScreens.NewPasswordSetting];
  return `brimora://guest/recovery-password/${encodeURIComponent(id)}/${encodeURIComponent(secret)}`;
}

/**
 * Restarts the app after `delayMs`, as soon as it is in the foreground, because Android 10 and newer ignore a restart in
 * the background. A link is kept for the next start if no screen has followed it yet, or if it arrives until then.
 */
export async function restartApp(delayMs = 0) {
  const { initialUrl: earlier } = useDeeplinksInfo.getState();
  if (delayMs) await new Promise((resolve) => setTimeout(resolve, delayMs));
  await foreground();
  const { initialUrl: latest } = useDeeplinksInfo.getState();
  const link = (latest === earlier ? getWaitingLink() : latest) ?? recoveryOnScreen();
  if (link) GlobalStorageInstance.set(KEPT_LINK, link);
  await restart.now();
}

/** Returns the link that `restartApp` has kept, and deletes it. */
export function takeKeptLink(): string | undefined {
  const link = GlobalStorageInstance.get(KEPT_LINK);
  GlobalStorageInstance.delete(KEPT_LINK);
  return link;
}
