import { BottomTabsScreens } from '@/core/navigation/routes';
import type { TextKey } from '@/i18n';
import type { IconName } from '@/ui/kit/Icon';

interface Tab {
  name: (typeof BottomTabsScreens)[keyof typeof BottomTabsScreens];
  icon: IconName;
  label: TextKey;
  analyticsName: string;
}

/** The top-level areas, in the order of their buttons. */
export const tabs: Tab[] = [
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
