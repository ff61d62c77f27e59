import { useNavigation } from '@react-navigation/native';
import { Fragment, useCallback, useMemo } from 'react';
import { api } from '@/api';
import {
  useAccounts,
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
  useTotalBalance,
} from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { type FinancialUnit, formatUsd, isAccount, isWallet } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FundsButton, LoadingFailed, OnLight, Pressable, Separator, SteadyHeight, Text } from '@/ui/kit';
import { OldBalancesNotice, PaymentHistory, TabScreen } from '@/ui/sheets';
import { RV } from '@/ui/theme';
import { OverviewCarousel } from '../carousel';
import { useOverviewUnits } from '../overview/useOverviewUnits';
import { useWalletRows } from '../useWalletRows';

const refresh = () => invalidate(api.user.meta.account.getAllUrl, api.user.wallet.getAllUrl);

/**
 * The overview of the user's money. All other blocks are in the header of the payment history, so that everything
 * scrolls together.
 */
export function FundsTabScreen() {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  useGetMetaAccountsWithIntervalWhenFocused();
  useGetWalletWithIntervalWhenFocused();

  return (
    <OnLight>
      <TabScreen title={t('fundsTabTitle')}>
        <PaymentHistory
          showHeading={false}
          showFilters={false}
          showsVerticalScrollIndicator={false}
          emptyListStyle={{ paddingTop: RV(50) }}
          contentContainerStyle={{ paddingHorizontal: RV(16), paddingBottom: RV(24) }}
          onRefresh={refresh}
          ListHeaderComponent={
            <Box gap="s28">
              <FundsOverview />
              <TradingAccounts />
              <SectionHeading
                title={t('overview.recentTransactions.title')}
                onSeeAll={() => navigate(MainStackScreens.PaymentHistory, {})}
              />
            </Box>
          }
        />
      </TabScreen>
    </OnLight>
  );
}

/** The user's balances in US dollars. */
function FundsOverview() {
  const { t } = useTranslation('funds');
  const { accountsBalance, totalBalance } = useTotalBalance();
  const wallets = useWalletRows();

  return (
    <Box gap="s16">
      <Text variant="primary20-600" accessibilityRole="header">
        {t('overview.title')}
      </Text>
      <OldBalancesNotice />
      <Box borderRadius={16} backgroundColor="card">
        {wallets.map(({ name, look }) => (
          <Fragment key={name}>
            <FundsButton {...look} subtitle={t(`overview.fundsTabInfo.${name}Balance`)} />
            <Separator marginHorizontal="s16" />
          </Fragment>
        ))}
        <FundsButton
          iconName="ArrowFromLineBottom"
          iconColor="blue"
          balanceText={formatUsd(accountsBalance)}
          subtitle={t('overview.fundsTabInfo.withdrawTradingBalance')}
        />
        <Separator marginHorizontal="s16" />
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="s8" padding="s16">
          <Text variant="secondary15-400" color="grayTitles">
            {t('overview.fundsTabInfo.totalWithdrawBalance')}
          </Text>
          <Text variant="secondary17-600">{formatUsd(totalBalance)}</Text>
        </Box>
      </Box>
    </Box>
  );
}

function TradingAccounts() {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  const { error, isLoading, isLoadingError, refetch } = useAccounts();
  const wallets = api.user.wallet.useGetAllQuery();
  const units = useOverviewUnits();
  const accounts = useMemo(() => units.filter((unit) => isAccount(unit) && !unit.isDemo), [units]);
  const filledWallets = useMemo(() => units.filter((unit) => isWallet(unit) && unit.balance > 0), [units]);
  const openOverview = useCallback(
    (unit: FinancialUnit) => navigate(MainStackScreens.AccountOverview, { unit }),
    [navigate],
  );

  return (
    <Box gap="s16">
      <SectionHeading
        title={t('overview.tradingAccounts.title')}
        onSeeAll={() => navigate(MainStackScreens.TradingAccounts)}
      />
      <Box marginHorizontal="-s16">
        {isLoadingError ? (
          <LoadingFailed error={error} onRetry={refetch} />
        ) : (
          <SteadyHeight name="ACCOUNT_CARDS" isLoading={isLoading || wallets.isLoading}>
            {isLoading || accounts.length > 0 ? (
              <OverviewCarousel data={accounts} cardType="large" onSelectUnit={openOverview} />
            ) : (
              // Otherwise a user without accounts could not withdraw the money in a wallet.
              <OverviewCarousel data={filledWallets} onSelectUnit={openOverview} />
            )}
          </SteadyHeight>
        )}
      </Box>
    </Box>
  );
}

interface SectionHeadingProps {
  title: string;
  onSeeAll: () => void;
}

function SectionHeading({ title, onSeeAll }: SectionHeadingProps) {
  const { t } = useTranslation('funds');
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="s8">
      <Text variant="primary20-600" accessibilityRole="header">
        {title}
      </Text>
      <Pressable accessibilityRole="link" hitSlop={10} onPress={onSeeAll}>
        <Text variant="secondary16-400" color="greenTextButton" textDecorationLine="underline">
          {t('overview.tradingAccounts.seeAll')}
        </Text>
      </Pressable>
    </Box>
  );
}
