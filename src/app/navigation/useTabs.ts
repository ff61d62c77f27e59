import { BottomTabsScreens } from '@/core/navigation/routes';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import { tabs } from './tabs';

/** The top-level areas that the person has now. */
export function useTabs() {
  const withCopyTrading = useCopyTradingVisibility();
  return withCopyTrading ? tabs : tabs.filter(({ name }) => name !== BottomTabsScreens.CopyTrade);
}
