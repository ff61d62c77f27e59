import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppStateChange } from '@/core/hooks';
import { checkMaintenance } from '@/core/http/checkMaintenance';

/** Whether the backend is closed: asked at start and whenever the app comes back to the screen. */
export function useMaintenance(): boolean {
  const [isUnderMaintenance, setIsUnderMaintenance] = useState(false);
  const asked = useRef(0);
  const answered = useRef(0);
  const check = useCallback(async () => {
    asked.current += 1;
    const question = asked.current;
    const answer = await checkMaintenance();
    // A slow answer tells how things were before the last one.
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
