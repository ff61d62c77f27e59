import { useEffect, useState } from 'react';
import type { MetaAccount } from '@/api';
import { isDemoAccountDisabledBeforeContest } from '@/core/utils';

const LOOK_AGAIN_MS = 5000;

const waitsFor = (contest: MetaAccount['contest']) =>
  !!contest && isDemoAccountDisabledBeforeContest(contest);

/**
 * Returns whether the account cannot trade because its contest has not started. The component re-renders soon after
 * the contest starts.
 */
export function useWaitsForContest({ contest }: Pick<MetaAccount, 'contest'>): boolean {
  const waits = waitsFor(contest);
  const [, setSeen] = useState(waits);
  useEffect(() => {
    if (!waits) return;
    setSeen(true);
    const ticker = setInterval(() => setSeen(waitsFor(contest)), LOOK_AGAIN_MS);
    return () => clearInterval(ticker);
  }, [waits, contest]);
  return waits;
}
