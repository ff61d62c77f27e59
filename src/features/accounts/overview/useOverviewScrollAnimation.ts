import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { FinancialUnit } from '@/core/utils';
import { RV } from '@/ui/theme';
import { unitKey } from '../unitKey';

/** Ties the header to the scrolling of the body; another unit begins at the top again. */
export function useOverviewScrollAnimation(unit?: FinancialUnit) {
  const [headerHeight, setHeaderHeight] = useState(RV(250));
  const scrollY = useSharedValue(0);
  const key = unit && unitKey(unit);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the unit is the reason to begin again
  useEffect(() => scrollY.set(0), [scrollY, key]);

  return { scrollY, headerHeight, setHeaderHeight };
}
