import { useEffect, useEffectEvent } from 'react';

const PAUSE_MS = 500;

/** Goes on shortly after the entry was right, so that its last dot is seen. */
export function useAfterPause(isRight: boolean, goOn: () => void) {
  const next = useEffectEvent(goOn);
  useEffect(() => {
    if (!isRight) return;
    const timer = setTimeout(() => next(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isRight]);
}
