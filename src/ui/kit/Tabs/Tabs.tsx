import type { Ref } from 'react';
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
  /** The place of the active head in `tabs`. */
  activeTab: number;
  onChangeTab: (index: number) => void;
  /** Lets the screen scroll a head into view. */
  tabRef?: Ref<FlatList<TabItem>>;
  scrollEnabled?: boolean;
  tabListStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabGap?: number;
}

export function Tabs({
  tabs,
  activeTab,
  onChangeTab,
  tabRef,
  scrollEnabled = true,
  tabListStyle,
  tabStyle,
  tabGap = RV(26),
}: TabsProps) {
  return (
    // The first head stands at the left in every language.
    <LeftToRight>
      <FlatList
        ref={tabRef}
        role="tablist"
        horizontal
        data={tabs}
        extraData={activeTab}
        keyExtractor={({ id }) => String(id)}
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={tabListStyle}
        ItemSeparatorComponent={() => <View style={{ width: tabGap }} />}
        renderItem={({ item, index }) => (
          <Tab
            title={item.title}
            tabStyle={tabStyle}
            isActive={index === activeTab}
            onPress={() => onChangeTab(index)}
          />
        )}
      />
    </LeftToRight>
  );
}
