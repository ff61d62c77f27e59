import { useEffect, useRef } from 'react';

/** True while a component is drawn for the first time. */
export function useFirstRender(): boolean {
  const isFirst = useRef(true);
  useEffect(() => {
    isFirst.current = false;
  }, []);
  return isFirst.current;
}
