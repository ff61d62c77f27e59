import { useCallback, useEffect, useRef, useState } from 'react';

/** Returns a function that delays its calls by `delay` ms. A new call cancels the one that is still waiting. */
export function useDebounce<Args extends unknown[]>(fn: (...args: Args) => void, delay: number) {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pending.current), []);

  return useCallback(
    (...args: Args) => {
      clearTimeout(pending.current);
      pending.current = setTimeout(() => fn(...args), delay);
    },
    [fn, delay],
  );
}

/** Returns a new value only after it has stopped changing for `delay` ms, and `first` until then. */
export function useDebounceValue<Value>(value: Value, delay: number, first = value): Value {
  const [settled, setSettled] = useState(first);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return settled;
}
