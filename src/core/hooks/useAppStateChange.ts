import { useEffect, useRef } from 'react';
import { appState } from '@/platform/app-state';

interface AppStateHandlers {
  onAppBecomeActive?: () => void;
  onAppBecomeInactive?: () => void;
}

/**
 * Calls the handlers when the app becomes active or stops being active. A change between "inactive" and "background"
 * calls neither, because the app is away in both states.
 */
export function useAppStateChange(handlers: AppStateHandlers): void {
  const latest = useRef(handlers);
  latest.current = handlers;
  const wasActive = useRef(appState.current === 'active');

  useEffect(
    () =>
      appState.listen((state) => {
        const isActive = state === 'active';
        if (isActive === wasActive.current) return;
        wasActive.current = isActive;
        if (isActive) latest.current.onAppBecomeActive?.();
        else latest.current.onAppBecomeInactive?.();
      }),
    [],
  );
}
