import { memo, useState } from 'react';
import { RefreshControl } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { api, BonusProgramToUserStatusOptions, type MetaAccount } from '@/api';
import { useAccounts } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { isInvestorAccount } from '@/core/utils';
import { Box, LoadingOverlay, Text } from '@/ui/kit';
import { TradeButton } from '@/ui/sheets';
import { UNITS } from '@/ui/theme';
import { overviewCards } from '../cards';
import type { OverviewBodyProps } from './OverviewItemContent';

/** All that is known of a trading account, and the way to trade with it. */
export function AccountOverview({
  account,
  headerHeight,
  scrollY,
}: OverviewBodyProps & { account: MetaAccount }) {
  const { isLoading } = useAccounts();
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const [viewHeight, setViewHeight] = useState<number>();
  const [contentHeight, setContentHeight] = useState<number>();
  const fits = !!viewHeight && !!contentHeight && contentHeight <= viewHeight - headerHeight;

  return (
    <>
      <Animated.ScrollView
        contentContainerStyle={{ paddingTop: headerHeight, paddingHorizontal: UNITS.s16 }}
        showsVerticalScrollIndicator={false}
        scrollEnabled={!fits}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
        refreshControl={
          <RefreshControl refreshing={false} progressViewOffset={headerHeight} onRefresh={refetchData} />
        }
      >
        <Box onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          <AccountDetails account={account} />
        </Box>
        <Box height={UNITS.s100} />
      </Animated.ScrollView>
      <LoadingOverlay isVisible={isLoading} />
    </>
  );
}

/** The heights that are measured around it while the screen opens do not redraw it. */
const AccountDetails = memo(function AccountDetails({ account }: { account: MetaAccount }) {
  const { data: info } = api.user.meta.useGetInfoQuery();
  const accountType = info?.accountTypes?.find(
    ({ type, platform }) => type === account.type && platform === account.platform,
  );
  const bonus = account.bonuses?.find(
    ({ bonusProgramToUserStatus }) => bonusProgramToUserStatus !== BonusProgramToUserStatusOptions.archived,
  );

  return (
    <>
      <Box flexDirection="row" alignItems="center" gap="s12" paddingVertical="s16">
        <Box flex={1} gap="s2" alignItems="flex-start">
          <Text variant="secondary20-600">{account.login}</Text>
          <Text variant="secondary16-400" numberOfLines={1}>
            {account.name}
          </Text>
        </Box>
        {canTrade(account) ? <TradeButton account={account} /> : null}
      </Box>
      <Box gap="s12">
        {overviewCards
          .filter(({ isShown }) => isShown?.(account) ?? true)
          .map(({ name, Card }) => (
            <Card key={name} account={account} accountType={accountType} bonus={bonus} />
          ))}
      </Box>
    </>
  );
});

const canTrade = (account: MetaAccount) =>
  account.metaServerEnabled && !isInvestorAccount(account) && !account.contest?.disabledBeforeRunningContest;

const refetchData = () =>
  invalidate(
    api.user.meta.account.getAllUrl,
    api.user.meta.account.getInvestorMetaAccountsInfoUrl,
    api.user.wallet.getAllUrl,
    api.user.meta.getInfoUrl,
  );
