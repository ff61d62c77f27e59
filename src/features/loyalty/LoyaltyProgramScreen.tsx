import { useState } from 'react';
import { api } from '@/api';
import { useParams } from '@/core/hooks';
import { logStoreNavigation, Market, StoreTabs } from '@/features/market';
import { useTranslation } from '@/i18n';
import { Box, formatCoins, OutdatedNotice, RewardPoints, Screen, type ScrollingPage } from '@/ui/kit';
import { Achievements } from './achievements/Achievements';
import { CoinsBalance } from './coins/CoinsBalance';
import { CoinsHistory } from './coins/CoinsHistory';
import { CoinsHowItWorks } from './coins/CoinsHowItWorks';
import { LoyaltyProgramTabs, type MainTab } from './LoyaltyProgramTabs';

const { lp } = api.user;
const PATHS = [lp.getPointsUrl, lp.operation.getRangeUrl, lp.rule.getAllUrl, lp.order.getRangeUrl];

export function LoyaltyProgramScreen() {
  const { t } = useTranslation();
  const { mainActiveTab = 'achievements', marketActiveTabNumber } = useParams('LoyaltyProgram');
  const [mainTab, setMainTab] = useState<MainTab>(mainActiveTab);
  const [isBalanceOutOfSight, setIsBalanceOutOfSight] = useState(false);
  const { data: coins } = api.user.lp.useGetPointsQuery();
  const showsCoins = mainTab === 'achievements';

  const changeMainTab = (tab: MainTab) => {
    logStoreNavigation(tab === 'achievements' ? 'Top Achievements' : 'Top Brimora Store');
    setMainTab(tab);
  };

  const page: ScrollingPage = {
    header: (
      <>
        <LoyaltyProgramTabs activeTab={mainTab} onTabChange={changeMainTab} />
        <CoinsBalance />
        <OutdatedNotice paths={PATHS} />
      </>
    ),
    onScroll: ({ nativeEvent }) =>
      setIsBalanceOutOfSight(nativeEvent.contentOffset.y >= (showsCoins ? 130 : 208)),
  };

  return (
    <Screen
      title={t('settings:loyaltyProgram')}
      isRightGrowing={isBalanceOutOfSight}
      rightComponent={
        isBalanceOutOfSight && (
          <Box height={20} justifyContent="center">
            <RewardPoints
              value={formatCoins(coins)}
              textColor="mainForeground"
              textVariant="secondary17-600"
            />
          </Box>
        )
      }
    >
      {showsCoins ? (
        <Coins {...page} onOpenMarket={() => changeMainTab('market')} />
      ) : (
        <Market {...page} initialTab={marketActiveTabNumber} />
      )}
    </Screen>
  );
}

const COINS_TABS = [
  { title: 'loyaltyProgram:achievements', analyticsName: 'Achievements' },
  { title: 'loyaltyProgram:coinsTab.coinsHistory', analyticsName: 'Coins History' },
  { title: 'loyaltyProgram:coinsTab.howItWorks', analyticsName: 'How it works' },
] as const;

function Coins({ header, onScroll, onOpenMarket }: ScrollingPage & { onOpenMarket: () => void }) {
  const [tab, setTab] = useState(0);
  const page = {
    onScroll,
    header: (
      <>
        {header}
        <StoreTabs tabs={COINS_TABS} activeTab={tab} onChangeTab={setTab} />
      </>
    ),
  };
  if (tab === 0) return <Achievements {...page} onOpenMarket={onOpenMarket} />;
  return tab === 1 ? <CoinsHistory {...page} /> : <CoinsHowItWorks {...page} />;
}
