import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';

/** The routes that exist only while copy trading is visible. */
export const COPY_TRADING_ROUTES: ReadonlySet<string> = new Set([
  BottomTabsScreens.CopyTrade,
  MainStackScreens.StrategyDetails,
  MainStackScreens.ActiveStrategyDetails,
  MainStackScreens.CreateStrategy,
  MainStackScreens.MyStrategyOverview,
]);
