import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { invalidate } from '@/core/http/queryClient';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { useCopyTradingVisibility } from '@/features/copy-trading';

const INVESTMENT_RESULTS_TAB = 2;

/** Returns a function that leaves the payment and opens the investments, where the user finds a payment into a strategy. */
export function useToInvestments() {
  const { reset } = useNavigation();
  const isCopyTradingVisible = useCopyTradingVisibility();
  return () => {
    invalidate(api.user.ct.investor.getAllUrl);
    const params = isCopyTradingVisible
      ? { screen: BottomTabsScreens.CopyTrade, params: { targetTabId: INVESTMENT_RESULTS_TAB } }
      : { screen: BottomTabsScreens.Home };
    reset({ index: 0, routes: [{ name: MainStackScreens.MainBottomTabs, params }] });
  };
}
