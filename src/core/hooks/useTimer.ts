import { useCallback, useEffect, useState } from 'react';

/** Counts the seconds down to 0 from the first moment. */
export function useTimer(seconds: number) {
  const [timer, setTimer] = useState(seconds);
  /** A new run for each start, so that its first second is a whole one. */
  const [run, setRun] = useState<object | null>({});

  const isOver = timer === 0;
  useEffect(() => {
    if (!run || isOver) return;
    const ticker = setInterval(() => setTimer((left) => Math.max(left - 1, 0)), 1000);
    return () => clearInterval(ticker);
  }, [run, isOver]);

  const stop = useCallback(() => setRun(null), []);
  const set = useCallback((value: number) => {
    setRun(null);
    setTimer(value);
  }, []);
  const reset = useCallback(() => {
    setRun({});
    setTimer(seconds);
  }, [seconds]);

  return { timer, stop, pause: stop, set, reset };
}
