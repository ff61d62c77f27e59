import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import type { MetaAccount } from '@/api';
import { useGetMetaAccountsWithIntervalWhenFocused } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import {
  Box,
  Container,
  LargeAccountCard,
  NavigationBar,
  type PlatformTab,
  PlatformTabs,
  Pressable,
} from '@/ui/kit';
import { UNITS } from '@/ui/theme';
import { platformTabOf } from '../platformTab';

/** The real accounts by platform, and apart from them those that follow a strategy. */
export function TradingAccountsScreen() {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  const { data: accounts } = useGetMetaAccountsWithIntervalWhenFocused();
  const [activeTab, setActiveTab] = useState<PlatformTab>('meta4');

  const shown = useMemo(
    () =>
      accounts?.filter(
        (account) => platformTabOf(account) === activeTab && (activeTab === 'investor' || !account.isDemo),
      ),
    [accounts, activeTab],
  );

  return (
    // On every phone the cards leave 16 at either side.
    <Container backgroundColor="bgPrimary" paddingHorizontal="sz16">
      <NavigationBar title={t('overview.tradingAccounts.title')} backgroundColor="bgPrimary" />
      <PlatformTabs activeTab={activeTab} withInvestor onPress={setActiveTab} />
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
        ItemSeparatorComponent={ItemSeparatorComponent}
        contentContainerStyle={{ paddingVertical: UNITS.s16 }}
        showsVerticalScrollIndicator={false}
      />
    </Container>
  );
}

const ItemSeparatorComponent = () => <Box height={12} />;
