/*
 * Lists the user's accounts under one tab at a time and opens the overview of a pressed account.
 * The query supplies all accounts together; changing the tab just filters what is already loaded
 * and sends no request. When nothing is left to show, the list hands its place to `QueryView`,
 * which receives the state of the query.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import type { MetaAccount } from '@/api';
import { useGetMetaAccountsWithIntervalWhenFocused } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { platformTabOf } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  LargeAccountCard,
  type PlatformTab,
  PlatformTabs,
  Pressable,
  QueryView,
  Screen,
} from '@/ui/kit';
import { OldBalancesNotice } from '@/ui/sheets';
import { UNITS } from '@/ui/theme';

/** The real accounts by platform. Accounts that follow a strategy have a tab of their own. */
export function TradingAccountsScreen() {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  const query = useGetMetaAccountsWithIntervalWhenFocused();
  const accounts = query.data;
  const [activeTab, setActiveTab] = useState<PlatformTab>('meta4');

  // Demo accounts are dropped on the platform tabs but kept on the investor tab: with `isDemo`
  // set, an account of tab `meta4` is hidden, while one of tab `investor` is listed. Before the
  // first data arrives the result is undefined, which `FlatList` treats as an empty list.
  const shown = useMemo(
    () =>
      accounts?.filter(
        (account) => platformTabOf(account) === activeTab && (activeTab === 'investor' || !account.isDemo),
      ),
    [accounts, activeTab],
  );

  return (
    <Screen title={t('overview.tradingAccounts.title')} backgroundColor="bgPrimary" edgeToEdge>
      <Box paddingHorizontal="sz16">
        <PlatformTabs activeTab={activeTab} withInvestor onPress={setActiveTab} />
        <OldBalancesNotice />
      </Box>
      <FlatList<MetaAccount>
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="link"
            onPress={() => navigate(MainStackScreens.AccountOverview, { unit: item })}
          >
            <LargeAccountCard item={item} />
          </Pressable>
        )}
        ListEmptyComponent={<QueryView query={query}>{() => null}</QueryView>}
        ItemSeparatorComponent={ItemSeparatorComponent}
        // The padding is not scaled, because `LargeAccountCard` is 32 narrower than the window on every device.
        contentContainerStyle={{ paddingVertical: UNITS.s16, paddingHorizontal: 16 }}
        showsVerticalScrollIndicator={false}
      />
    </Screen>
  );
}

/**
 * Declared outside the screen, because a component created during render would be a new type each
 * time and React would mount all separators anew.
 */
const ItemSeparatorComponent = () => <Box height={12} />;
