import { useEffect } from 'react';
import { getUser } from '@/core/stores/userInfo';
import { push } from '@/platform/push';
import { restart } from '@/platform/restart';

/** Push messages that a signed-in person allows in the system's settings take effect with a new start. */
export function usePermissionRestart(): void {
  useEffect(
    () =>
      push.onPermissionChange(async (isGranted) => {
        if (!isGranted || !getUser()) return;
        await push.requestPermission(true).catch(() => {});
        restart.now();
      }),
    [],
  );
}
