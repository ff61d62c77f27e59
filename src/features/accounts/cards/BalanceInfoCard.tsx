import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { availableForWithdrawal } from './availableForWithdrawal';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';
import type { OverviewCardProps } from './overviewCard';

export function BalanceInfoCard({ account, bonus }: OverviewCardProps) {
  const { t } = useTranslation('funds');
  const money = (amount = 0) => formatMoney(amount, { currency: account.currency });

  return (
    <OverviewInfoCardItem
      iconName="CoinsCircle"
      value={money(account.balance)}
      label={t('overview.balance')}
      additionalInfo={[
        {
          label: t('overview.tradingAccounts.availableForWithdrawal'),
          value: money(availableForWithdrawal(account, bonus)),
        },
        { label: t('common:overview.equity'), value: money(account.equity) },
        { label: t('overview.tradingAccounts.open_trades_result'), value: money(account.profit) },
      ]}
    />
  );
}
