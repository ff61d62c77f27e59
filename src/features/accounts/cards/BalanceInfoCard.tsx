import type { MetaAccount, MetaAccountBonus } from '@/api';
import { formatMoney, getWithdrawable } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { OverviewCardProps } from './OverviewInfoCardItem';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';

/** Returns the amount that can be withdrawn from an account, in the account's currency. */
function availableForWithdrawal(account: MetaAccount, bonus?: MetaAccountBonus): number {
  if (account.isDemo) return 0;
  if (account.type === 'Welcome Bonus') return bonus?.availableAmountForTransfer ?? 0;
  return getWithdrawable(account) ?? 0;
}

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
