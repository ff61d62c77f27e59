import { useEffect, useRef } from 'react';

/** For a result that only concerns the component that has waited for it. Read `current` when the result arrives. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
