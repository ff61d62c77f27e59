import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { backButton } from '@/platform/back-button';
import { DOUBLE_TAP_TIME } from '@/ui/kit';

/**
 * The addresses of the windows above the checkout. Each window was opened by the page below it. Going back closes the
 * top window and leaves the page below it unchanged. The checkout has level 0, the first window level 1.
 */
export function usePageWindows() {
  const [windows, setWindows] = useState<string[]>([]);
  const isFocused = useIsFocused();
  const closedAt = useRef(0);

  /** A window above this one moves down and loads again. It may be all that this one was opened for. */
  const close = (level: number) => setWindows((all) => all.filter((_, index) => index !== level - 1));

  /** Returns whether the press was for a window. The second press of a double tap must not close the checkout too. */
  function back() {
    if (Math.abs(Date.now() - closedAt.current) < DOUBLE_TAP_TIME) return true;
    if (!windows.length) return false;
    closedAt.current = Date.now();
    close(windows.length);
    return true;
  }
  useEffect(() => {
    if (isFocused) return backButton.listen(back);
  });

  return {
    windows,
    /** Each page can have one window above it, so a new window replaces the previous one. */
    open(level: number, address: string) {
      closedAt.current = 0;
      setWindows((all) => [...all.slice(0, level), address]);
    },
    close,
    back,
  };
}
