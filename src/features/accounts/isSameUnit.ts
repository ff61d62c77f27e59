import type { FinancialUnit } from '@/core/utils';
import { unitKey } from './unitKey';

/** Knows copies too: the lists are loaded anew all the time. */
export const isSameUnit = (one?: FinancialUnit, other?: FinancialUnit) =>
  !!one && !!other && unitKey(one) === unitKey(other);
