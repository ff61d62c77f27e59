import { BottomTabsScreens } from '@/core/navigation/routes';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import type { TextKey } from '@/i18n';
import type { IconName } from '@/ui/kit/Icon';

interface Tab {
  name: (typeof BottomTabsScreens)[keyof typeof BottomTabsScreens];
  icon: IconName;
  label: TextKey;
  analyticsName: string;
}

/** The bottom tabs, in the order of their buttons. */
const tabs: Tab[] = [
  {
    name: BottomTabsScreens.Home,
    icon: 'HomeBottomTabIconAlt',
    label: 'bottomTabs:home',
    analyticsName: 'Home',
  },
  { name: BottomTabsScreens.Funds, icon: 'FundsTabIcon', label: 'bottomTabs:funds', analyticsName: 'Funds' },
  {
    name: BottomTabsScreens.Promotions,
    icon: 'PromoTabIcon',
    label: 'bottomTabs:promo',
    analyticsName: 'Promotions',
  },
  {
    name: BottomTabsScreens.CopyTrade,
    icon: 'CopyTradeIcon',
    label: 'bottomTabs:copyTrade',
    analyticsName: 'Copy Trading',
  },
];

/** Returns the bottom tabs that are available to the user. */
export function useTabsProps() {
  const withCopyTrading = useCopyTradingVisibility();
  return withCopyTrading ? tabs : tabs.filter(({ name }) => name !== BottomTabsScreens.CopyTrade);
}
