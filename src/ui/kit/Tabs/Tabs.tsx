import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { LeftToRight } from '@/platform/left-to-right';
import { RV } from '@/ui/theme';
import { Tab } from '../Tab';

export interface TabItem {
  id: string | number;
  title: string;
}

interface TabsProps {
  tabs: TabItem[];
  /** The index of the active tab in `tabs`. */
  activeTab: number;
  onChangeTab: (index: number) => void;
  /** Scrolls the active tab into view whenever it changes. */
  followsActive?: boolean;
  /** Lets the screen scroll a tab into view. */
  tabRef?: Ref<FlatList<TabItem>>;
  scrollEnabled?: boolean;
  tabListStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabGap?: number;
  minTabWidth?: number;
}

const MEASURING_MS = 100;
/** Limits the retries, because a row on a hidden screen is never measured. */
const MOST_TRIES = 20;
const HEAD_INSET = 20;

export function Tabs({
  tabs,
  activeTab,
  onChangeTab,
  followsActive = false,
  tabRef,
  scrollEnabled = true,
  tabListStyle,
  tabStyle,
  tabGap = RV(26),
  minTabWidth,
}: TabsProps) {
  const list = useRef<FlatList<TabItem>>(null);
  // The list is already mounted when React calls this function.
  useImperativeHandle(tabRef, () => list.current as FlatList<TabItem>, []);

  const followed = useRef(0);
  useEffect(() => {
    if (!followsActive || activeTab === followed.current) return;
    followed.current = activeTab;
    list.current?.scrollToIndex({ index: activeTab, viewOffset: HEAD_INSET });
  }, [followsActive, activeTab]);

  const retry = useRef<{ timer?: ReturnType<typeof setTimeout>; tries: number }>({ tries: 0 }).current;
  useEffect(() => () => clearTimeout(retry.timer), [retry]);
  /**
   * Scrolls to a tab after a short wait, because a screen that opens on a later tab first tries to scroll before the
   * row is measured.
   */
  const scrollWhenMeasured = ({ index }: { index: number }) => {
    clearTimeout(retry.timer);
    if (++retry.tries > MOST_TRIES) return;
    retry.timer = setTimeout(() => {
      const isStillThere = index < (list.current?.props.data?.length ?? 0);
      if (isStillThere) list.current?.scrollToIndex({ index, viewOffset: HEAD_INSET });
    }, MEASURING_MS);
  };

  return (
    // The first tab is on the left in every language.
    <LeftToRight>
      <FlatList
        ref={list}
        role="tablist"
        horizontal
        // By default, a list takes all the available height.
        style={{ flexGrow: 0 }}
        data={tabs}
        initialNumToRender={tabs.length}
        onScrollToIndexFailed={scrollWhenMeasured}
        // On a screen that has just opened, the tabs only get their positions after the first try to scroll.
        onContentSizeChange={() => {
          if (followsActive && activeTab > 0) scrollWhenMeasured({ index: activeTab });
        }}
        extraData={activeTab}
        keyExtractor={({ id }) => String(id)}
        scrollEnabled={scrollEnabled}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={tabListStyle}
        ItemSeparatorComponent={() => <View style={{ width: tabGap }} />}
        renderItem={({ item, index }) => (
          <Tab
            title={item.title}
            tabStyle={tabStyle}
            minWidth={minTabWidth}
            isActive={index === activeTab}
            onPress={() => onChangeTab(index)}
          />
        )}
      />
    </LeftToRight>
  );
}
