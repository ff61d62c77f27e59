import { useEffect, useRef, useState } from 'react';
import { triggerHapticFeedback } from '@/ui/kit';

const SHOWN_MS = 1000;

/** Whether a wrong entry is being shown, and the function that shows one. */
export function useWrongPin(onShown?: () => void) {
  const [isWrongPin, setIsWrongPin] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showWrongPin = () => {
    triggerHapticFeedback('notificationError');
    setIsWrongPin(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setIsWrongPin(false);
      onShown?.();
    }, SHOWN_MS);
  };
  return [isWrongPin, showWrongPin] as const;
}
