import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { backButton } from '@/platform/back-button';
import { DOUBLE_TAP_TIME } from '@/ui/kit';

interface Page {
  /** Does not depend on the level, so a window that moves down keeps what the user has done in it. */
  key: string;
  /** Missing for the checkout. */
  address?: string;
}

/**
 * The checkout, and above it the windows, each of which was opened by the page below it. Closing a window leaves all
 * other pages unchanged.
 */
export function usePageWindows() {
  const [pages, setPages] = useState<Page[]>([{ key: 'checkout' }]);
  const isFocused = useIsFocused();
  const closedAt = useRef(0);

  /** A window above this one stays open. It may be all that this one was opened for. */
  const close = (key: string) => setPages((all) => all.filter((page) => page.key !== key));

  /** Returns whether the press was for a window. The second press of a double tap must not close the checkout too. */
  function back() {
    if (Math.abs(Date.now() - closedAt.current) < DOUBLE_TAP_TIME) return true;
    const top = pages.at(-1);
    if (!top?.address) return false;
    closedAt.current = Date.now();
    close(top.key);
    return true;
  }
  useEffect(() => {
    if (isFocused) return backButton.listen(back);
  });

  return {
    pages,
    /** Each page can have one window above it, so a new window replaces the previous one. */
    open(level: number, address: string) {
      closedAt.current = 0;
      setPages((all) => {
        const below = all.slice(0, level + 1);
        return [...below, { key: `${below.at(-1)?.key} ${address}`, address }];
      });
    },
    close,
    back,
  };
}
