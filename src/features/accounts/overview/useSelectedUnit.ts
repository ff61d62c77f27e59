import { useEffect, useRef, useState } from 'react';
import type { FinancialUnit } from '@/core/utils';
import { isSameUnit } from '../isSameUnit';

/**
 * The unit that is shown, as fresh as the lists are, and the function that chooses another one. Without a choice,
 * and once the chosen one has gone from the lists, it is the first.
 */
export function useSelectedUnit(units: readonly FinancialUnit[], given?: FinancialUnit) {
  const [chosen, select] = useState(given);
  const listed = units.find((unit) => isSameUnit(unit, chosen));

  const lastListed = useRef(listed);
  useEffect(() => {
    if (listed) lastListed.current = listed;
  }, [listed]);

  // What was never in the lists may be newer than they are.
  const isGone = !listed && isSameUnit(lastListed.current, chosen);
  return [listed ?? (isGone ? units[0] : (chosen ?? units[0])), select] as const;
}
