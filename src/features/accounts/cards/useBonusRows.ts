import {
  BonusProgramToUserStatusOptions,
  type MetaAccount,
  type MetaAccountBonus,
  type UtcTime,
} from '@/api';
import { formatDateUtc, formatMoney } from '@/core/utils';
import { type TextKey, useTranslation } from '@/i18n';
import { bonusActions } from './bonusActions';
import type { InfoRow } from './OverviewInfoCardItem';

const { active, archived, inProgress, workedOff } = BonusProgramToUserStatusOptions;

const STATUSES: Partial<Record<BonusProgramToUserStatusOptions, TextKey>> = {
  [active]: 'common:statuses.active',
  [archived]: 'common:statuses.archived',
  [inProgress]: 'common:statuses.in_progress',
  [workedOff]: 'common:statuses.workedOff',
};

const lots = (amount = 0) => Math.max(amount, 0).toFixed(2);
const time = (moment?: UtcTime) => (moment ? formatDateUtc(moment, 'D.MM.YYYY, hh:mm A') : '');

/** What the bonus card unfolds: the lots and the profit only where something can be done with them. */
export function useBonusRows(account: MetaAccount, bonus: MetaAccountBonus): InfoRow[] {
  const { t } = useTranslation('funds');
  const money = (amount = 0) => formatMoney(amount, { currency: account.currency });
  const action = bonusActions[bonus.type];

  const rows: InfoRow[] = [
    {
      label: t('overview.bonusAdditionalInfo.credit'),
      value: money(account.isBonus ? bonus.credit : account.credit),
    },
    { label: t('overview.bonusAdditionalInfo.activatedAt'), value: time(bonus.activatedAt) },
    { label: t('overview.bonusAdditionalInfo.expiresAt'), value: time(bonus.expiresAt) },
  ];
  if (!action) return rows;

  const profit = action.profit(bonus) ?? 0;
  const minimum = bonus.minProfitForReturn;
  rows.push(
    { label: t('overview.bonusAdditionalInfo.tradedLots'), value: lots(bonus.tradedLots) },
    {
      label: t('overview.bonusAdditionalInfo.lotsToTrade'),
      value: lots(bonus.lotsToTrade),
      tooltipText: t('overview.bonusAdditionalInfo.lotsToTradeTooltip', {
        secondsNum: bonus.workOffTimeLimit,
      }),
    },
    { label: t('overview.bonusAdditionalInfo.profitForWithdrawal'), value: money(profit) },
  );
  if (minimum && (action.alwaysNamesMinimum || profit < minimum)) {
    rows.push({ label: t('overview.bonusAdditionalInfo.minProfitForWithdrawal'), value: money(minimum) });
  }
  rows.push({
    label: t('overview.bonusAdditionalInfo.bonusStatus'),
    value: t(STATUSES[bonus.bonusProgramToUserStatus] ?? 'common:statuses.unknown'),
  });
  return rows;
}
