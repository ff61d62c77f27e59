import { useTotalBalance } from '@/core/hooks';
import { useUserInfo } from '@/core/stores/userInfo';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FundsButton, Separator, Text } from '@/ui/kit';

/** Where the person's money is, in US dollars. */
export function FundsOverview() {
  const { t } = useTranslation('funds');
  const isLd = useUserInfo((state) => state.user?.isLd);
  const { walletBalance, localDepositorBalance, internalWalletBalance, accountsBalance, totalBalance } =
    useTotalBalance();
  const money = (amount: number) => formatMoney(amount, { currency: 'USD' });

  return (
    <Box gap="s16">
      <Text variant="primary20-600" accessibilityRole="header">
        {t('overview.title')}
      </Text>
      <Box borderRadius={16} backgroundColor="card">
        <FundsButton
          iconName="Wallet"
          iconColor="green"
          balanceText={money(walletBalance)}
          subtitle={t('overview.fundsTabInfo.walletBalance')}
        />
        <Separator marginHorizontal="s16" />
        {isLd && (
          <>
            <FundsButton
              iconName="Bank"
              iconColor="grayTitles"
              balanceText={money(localDepositorBalance)}
              subtitle={t('overview.fundsTabInfo.localDepositorBalance')}
            />
            <Separator marginHorizontal="s16" />
          </>
        )}
        {internalWalletBalance !== 0 && (
          <>
            <FundsButton
              iconName="Wallet"
              iconColor="grayTitles"
              balanceText={money(internalWalletBalance)}
              subtitle={t('overview.fundsTabInfo.internalWalletBalance')}
            />
            <Separator marginHorizontal="s16" />
          </>
        )}
        <FundsButton
          iconName="ArrowFromLineBottom"
          iconColor="blue"
          balanceText={money(accountsBalance)}
          subtitle={t('overview.fundsTabInfo.withdrawTradingBalance')}
        />
        <Separator marginHorizontal="s16" />
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="s8" padding="s16">
          <Text variant="secondary15-400" color="grayTitles">
            {t('overview.fundsTabInfo.totalWithdrawBalance')}
          </Text>
          <Text variant="secondary17-600">{money(totalBalance)}</Text>
        </Box>
      </Box>
    </Box>
  );
}
