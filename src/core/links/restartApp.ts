import { navigationRef } from '@/core/navigation/navigationRef';
import type { AuthStackParams } from '@/core/navigation/params';
import { AuthStackScreens } from '@/core/navigation/routes';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { getWaitingLink } from '@/core/stores/deeplinks';
import { restart } from '@/platform/restart';

const KEPT_LINK = 'keptLink';

/** The new password is set on the screen of a link, so until that is done the link is not either. */
function recoveryOnScreen(): string | null {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (route?.name !== AuthStackScreens.NewPasswordSetting) return null;
  // Of the route's name, which the reference does not connect with its parameters.
  const { id, secret } = route.params as AuthStackParams[typeof AuthStackScreens.NewPasswordSetting];
  return `brimora://guest/recovery-password/${encodeURIComponent(id)}/${encodeURIComponent(secret)}`;
}

/** Starts the app anew. A link that nobody has followed yet is there for the next start. */
export function restartApp(start: () => void | Promise<void> = restart.now) {
  const link = getWaitingLink() ?? recoveryOnScreen();
  if (link) GlobalStorageInstance.set(KEPT_LINK, link);
  return start();
}

/** What the last start has left, once. */
export function takeKeptLink(): string | undefined {
  const link = GlobalStorageInstance.get(KEPT_LINK);
  GlobalStorageInstance.delete(KEPT_LINK);
  return link;
}
