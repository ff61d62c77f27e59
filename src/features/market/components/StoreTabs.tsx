import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { logNavigation } from '@/core/utils';
import { type TextKey, useTranslation } from '@/i18n';
import { Box, type TabItem, Tabs } from '@/ui/kit';

export const logStoreNavigation = (section: string) => logNavigation('user_icon', 'QJclusive', section);

const SPREAD = { flexGrow: 1, justifyContent: 'space-between' } as const;

interface StoreTabsProps {
  tabs: readonly { title: TextKey; analyticsName: string }[];
  activeTab: number;
  onChangeTab: (index: number) => void;
}

/** The tabs below the coin balance. */
export function StoreTabs({ tabs, activeTab, onChangeTab }: StoreTabsProps) {
  const { t } = useTranslation();
  const row = useRef<FlatList<TabItem>>(null);
  // In languages with long words the last tab lies outside the screen, so the active tab is scrolled into view.
  useEffect(() => {
    if (activeTab > 0) row.current?.scrollToIndex({ index: activeTab, viewPosition: 0.5, animated: false });
  }, [activeTab]);

  return (
    <Box marginVertical="s20">
      <Tabs
        tabRef={row}
        tabs={tabs.map(({ title }) => ({ id: title, title: t(title) }))}
        tabGap={12}
        minTabWidth={88}
        tabListStyle={SPREAD}
        activeTab={activeTab}
        onChangeTab={(index) => {
          logStoreNavigation(tabs[index]?.analyticsName ?? '');
          onChangeTab(index);
        }}
      />
    </Box>
  );
}
