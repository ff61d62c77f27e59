/*
 * Hosts the contest tabs and mounts only the content of the active one. Switching tabs unmounts
 * the previous content, so state held inside it, such as the chosen filter, starts afresh on
 * return.
 */
import { useState } from 'react';
import { contestApi } from '@/api';
import { logNavigation } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, OutdatedNotice, Screen, Tabs } from '@/ui/kit';
import { AvailableContestsTab } from './AvailableContestsTab';
import { HowItWorksTab } from './HowItWorksTab';
import { MyContestsTab } from './MyContestsTab';
import { MyRewardsTab } from './MyRewardsTab';

/**
 * The position in this array serves as the tab id and as the active index, so reordering the
 * entries also changes which tab opens first. The titles are translation keys with their
 * namespace.
 */
const TABS = [
  {
    title: 'contests:tabs.availableContests',
    analyticsName: 'Available contests',
    Content: AvailableContestsTab,
  },
  { title: 'contests:tabs.myContests', analyticsName: 'My contests', Content: MyContestsTab },
  { title: 'contests:tabs.myRewards', analyticsName: 'My rewards', Content: MyRewardsTab },
  { title: 'settings:partnershipSection.howItWorks', analyticsName: 'How it works', Content: HowItWorksTab },
] as const;

const { contest } = contestApi.user;
/**
 * Defined outside the component, so the notice receives the same array on each render.
 */
const PATHS = [contest.getAllUrl, contest.getUserContestsRangeUrl];

export function ContestsScreen() {
  const { t } = useTranslation('contests');
  const [activeTab, setActiveTab] = useState(0);
  // The fallback to the first tab covers an index outside the array.
  const { Content } = TABS[activeTab] ?? TABS[0];

  const changeTab = (index: number) => {
    logNavigation('user_icon', 'Contests', TABS[index]?.analyticsName);
    setActiveTab(index);
  };

  return (
    <Screen title={t('contests')}>
      <Box marginTop="s8">
        <Tabs
          followsActive
          tabs={TABS.map(({ title }, id) => ({ id, title: t(title) }))}
          activeTab={activeTab}
          minTabWidth={0}
          onChangeTab={changeTab}
        />
      </Box>
      <OutdatedNotice paths={PATHS} />
      <Box flex={1}>
        <Content />
      </Box>
    </Screen>
  );
}
