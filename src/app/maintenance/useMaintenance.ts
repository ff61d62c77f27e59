import { useCallback, useEffect, useState } from 'react';
import { useAppStateChange } from '@/core/hooks';
import { checkMaintenance } from '@/core/http/checkMaintenance';

/** Whether the backend is closed: asked at start and whenever the app comes back to the screen. */
export function useMaintenance(): boolean {
  const [isUnderMaintenance, setIsUnderMaintenance] = useState(false);
  const check = useCallback(() => {
    checkMaintenance().then(setIsUnderMaintenance);
  }, []);

  useEffect(check, [check]);
  useAppStateChange({ onAppBecomeActive: check });
  return isUnderMaintenance;
}
