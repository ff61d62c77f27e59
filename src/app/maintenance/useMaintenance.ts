import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppStateChange } from '@/core/hooks';
import { checkMaintenance } from '@/core/http/checkMaintenance';

/** Whether the backend is under maintenance. Checked at the start and whenever the app returns to the foreground. */
export function useMaintenance(): boolean {
  const [isUnderMaintenance, setIsUnderMaintenance] = useState(false);
  const asked = useRef(0);
  const answered = useRef(0);
  const check = useCallback(async () => {
    asked.current += 1;
    const question = asked.current;
    const answer = await checkMaintenance();
    // A later check has been answered already, so this response is outdated.
    if (question < answered.current) return;
    answered.current = question;
    setIsUnderMaintenance(answer);
  }, []);

  useEffect(() => {
    check();
  }, [check]);
  useAppStateChange({ onAppBecomeActive: check });
  return isUnderMaintenance;
}
