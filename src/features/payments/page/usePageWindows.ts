import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { backButton } from '@/platform/back-button';

/**
 * The addresses of the windows over the checkout, each opened by the page below it. Back closes the uppermost, and
 * the page below stands as it was left. The checkout is level 0, the first window level 1.
 */
export function usePageWindows() {
  const [windows, setWindows] = useState<string[]>([]);
  const isFocused = useIsFocused();
  const uppermost = windows.length;

  /** With all that lies on it. */
  const close = (level: number) => setWindows((all) => all.slice(0, level - 1));

  useEffect(() => {
    if (!uppermost || !isFocused) return;
    return backButton.listen(() => {
      setWindows((all) => all.slice(0, -1));
      return true;
    });
  }, [uppermost, isFocused]);

  return {
    windows,
    /** A page has one window over it: what it opens next takes its place. */
    open: (level: number, address: string) => setWindows((all) => [...all.slice(0, level), address]),
    close,
    closeUppermost: uppermost ? () => close(uppermost) : undefined,
  };
}
