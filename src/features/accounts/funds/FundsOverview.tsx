import { Fragment } from 'react';
import { useTotalBalance } from '@/core/hooks';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FundsButton, Separator, Text } from '@/ui/kit';
import { useWalletRows } from '../useWalletRows';

/** Where the person's money is, in US dollars. */
export function FundsOverview() {
  const { t } = useTranslation('funds');
  const { accountsBalance, totalBalance } = useTotalBalance();
  const wallets = useWalletRows();
  const money = (amount: number) => formatMoney(amount, { currency: 'USD' });

  return (
    <Box gap="s16">
      <Text variant="primary20-600" accessibilityRole="header">
        {t('overview.title')}
      </Text>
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
