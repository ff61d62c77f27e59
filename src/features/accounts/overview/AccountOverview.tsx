import { memo, useEffect, useRef, useState } from 'react';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { api, BonusProgramToUserStatusOptions, type MetaAccount } from '@/api';
import { useAccounts } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { isInvestorAccount } from '@/core/utils';
import { Box, LoadingOverlay, PullToRefresh, Text } from '@/ui/kit';
import { OldBalancesNotice, TradeButton } from '@/ui/sheets';
import { UNITS } from '@/ui/theme';
import { overviewCards } from '../cards';
import { useWaitsForContest } from '../components/useWaitsForContest';
import type { OverviewBodyProps } from './OverviewItemContent';

/** The details of a trading account, with a button for trading. */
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

  // When the user collapses a card, the content may fit the view, which disables scrolling. Without this reset, the
  // top of the content could then stay out of reach.
  const view = useRef<Animated.ScrollView>(null);
  useEffect(() => {
    if (fits) view.current?.scrollTo({ y: 0 });
  }, [fits]);

  return (
    <>
      <Animated.ScrollView
        ref={view}
        contentContainerStyle={{ paddingTop: headerHeight, paddingHorizontal: UNITS.s16 }}
        showsVerticalScrollIndicator={false}
        scrollEnabled={!fits}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
        refreshControl={<PullToRefresh progressViewOffset={headerHeight} onRefresh={refetchData} />}
      >
        <Box onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          <OldBalancesNotice />
          <AccountDetails account={account} />
        </Box>
        <Box height={UNITS.s100} />
      </Animated.ScrollView>
      <LoadingOverlay isVisible={isLoading} />
    </>
  );
}

/** Memoised, because `AccountOverview` re-renders for each height that is measured while the screen opens. */
const AccountDetails = memo(function AccountDetails({ account }: { account: MetaAccount }) {
  const { data: info } = api.user.meta.useGetInfoQuery();
  const accountTypes = info?.accountTypes?.filter(
    ({ type, platform }) => type === account.type && platform === account.platform,
  );
  // A real and a demo type can have the same name.
  const accountType = accountTypes?.find(({ isDemo }) => isDemo === account.isDemo) ?? accountTypes?.[0];
  const waitsForContest = useWaitsForContest(account);
  const canTrade = account.metaServerEnabled && !isInvestorAccount(account) && !waitsForContest;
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
        {canTrade ? <TradeButton account={account} /> : null}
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

const refetchData = () =>
  invalidate(
    api.user.meta.account.getAllUrl,
    api.user.meta.account.getInvestorMetaAccountsInfoUrl,
    api.user.wallet.getAllUrl,
    api.user.meta.getInfoUrl,
  );
