import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppStateChange } from '@/core/hooks';
import { checkMaintenance } from '@/core/http/checkMaintenance';

/** Whether the backend is under maintenance. Checked at the start and whenever the app returns to the foreground. */
export function useMaintenance(): boolean {
  const [isUnderMaintenance, setIsUnderMaintenance] = useState(false);
  const sent = useRef(0);
  const latest = useRef(0);
  const check = useCallback(async () => {
    sent.current += 1;
    const request = sent.current;
    const response = await checkMaintenance();
    // The response to a later check has arrived already, so this one is outdated.
    if (request < latest.current) return;
    latest.current = request;
    setIsUnderMaintenance(response);
  }, []);

  useEffect(() => {
    check();
  }, [check]);
  useAppStateChange({ onAppBecomeActive: check });
  return isUnderMaintenance;
}
