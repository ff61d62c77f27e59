import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { backButton } from '@/platform/back-button';
import { DOUBLE_TAP_TIME } from '@/ui/kit';

/**
 * The addresses of the windows over the checkout, each opened by the page below it. Back closes the uppermost, and
 * the page below stands as it was left. The checkout is level 0, the first window level 1.
 */
export function usePageWindows() {
  const [windows, setWindows] = useState<string[]>([]);
  const isFocused = useIsFocused();
  const closedAt = useRef(0);

  /** With all that lies on it. */
  const close = (level: number) => setWindows((all) => all.slice(0, level - 1));

  /** Says whether the press was for a window. The second half of a double tap must not leave the checkout too. */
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
    /** A page has one window over it: what it opens next takes its place. */
    open(level: number, address: string) {
      closedAt.current = 0;
      setWindows((all) => [...all.slice(0, level), address]);
    },
    close,
    back,
  };
}
