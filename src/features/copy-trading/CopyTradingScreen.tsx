import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useParams, useStatusBar } from '@/core/hooks';
import type { BottomTabsParams } from '@/core/navigation/params';
import { logNavigation } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Tabs } from '@/ui/kit';
import { TabScreen } from '@/ui/sheets';
import { COLORS, UNITS } from '@/ui/theme';
import { HowDoesItWork } from './how-it-works/HowDoesItWork';
import { InvestmentResults } from './investments/InvestmentResults';
import { ForMoneyManager } from './manager/ForMoneyManager';
import { AvailableStrategies } from './strategies/AvailableStrategies';

/** Other screens select a tab by its `id`, through the route's `targetTabId`. */
const TABS = [
  {
    id: 1,
    title: 'available_strategies',
    analyticsName: 'Available Strategies',
    Content: AvailableStrategies,
  },
  { id: 2, title: 'investment_results', analyticsName: 'Investment Results', Content: InvestmentResults },
  { id: 3, title: 'for_money_manager', analyticsName: 'For Money Manager', Content: ForMoneyManager },
  { id: 4, title: 'how_it_works', analyticsName: 'How does it work', Content: HowDoesItWork },
] as const;

export function CopyTradingScreen() {
  const { t } = useTranslation('copyTrading');
  const { setParams } = useNavigation<BottomTabNavigationProp<BottomTabsParams, 'CopytradeScreen'>>();
  const { targetTabId } = useParams('CopyTrade');
  const target = TABS.findIndex(({ id }) => id === targetTabId);
  const [activeTab, setActiveTab] = useState(Math.max(target, 0));
  useStatusBar({ background: COLORS.white });

  useEffect(() => {
    if (target < 0) return;
    setActiveTab(target);
    // Cleared, so that the same tab can be requested again.
    setParams({ targetTabId: undefined });
  }, [target, setParams]);

  const changeTab = (index: number) => {
    logNavigation('main', 'Copy Trading', TABS[index]?.analyticsName);
    setActiveTab(index);
  };
  const { Content } = TABS[activeTab] ?? TABS[0];

  return (
    <TabScreen title={t('title')}>
      <Tabs
        followsActive
        tabs={TABS.map(({ id, title }) => ({ id, title: t(`tabs.${title}`) }))}
        tabListStyle={{ paddingHorizontal: UNITS.s16, paddingTop: UNITS.s14 }}
        activeTab={activeTab}
        onChangeTab={changeTab}
      />
      <Content onFindStrategy={() => changeTab(0)} />
    </TabScreen>
  );
}
