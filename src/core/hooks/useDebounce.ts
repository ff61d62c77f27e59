import { useCallback, useEffect, useRef, useState } from 'react';

/** Only the last of a burst of calls runs, `delay` ms after it. */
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

/** Follows a value once it has stood still for `delay` ms. */
export function useDebounceValue<Value>(value: Value, delay: number): Value {
  const [settled, setSettled] = useState(value);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return settled;
}
