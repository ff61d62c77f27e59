import { useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import {
  BonusProgramToUserStatusOptions,
  type MetaAccount,
  type MetaAccountBonus,
  type UtcTime,
} from '@/api';
import { formatDateUtc, formatMoney } from '@/core/utils';
import { type TextKey, useTranslation } from '@/i18n';
import { type BottomSheetRef, Card, Text } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { BonusActionBottomSheet } from './BonusActionBottomSheet';
import { bonusActions } from './bonusActions';
import { bonusCardOf } from './bonusCardOf';
import type { OverviewCardProps } from './OverviewInfoCardItem';
import { type InfoRow, OverviewInfoCardItem } from './OverviewInfoCardItem';

/** The account's current bonus, with the action that is available for its money. */
export function BonusInfoCard(props: OverviewCardProps) {
  const { account, bonus } = props;
  const card = bonusCardOf(account, bonus);
  if (card === 'loading') return <LoadingBonusCard />;
  return card === 'bonus' && bonus ? <CurrentBonusCard {...props} bonus={bonus} /> : null;
}

function CurrentBonusCard({ account, bonus }: OverviewCardProps & { bonus: MetaAccountBonus }) {
  const { t } = useTranslation('funds');
  const rows = useBonusRows(account, bonus);
  const action = bonusActions[bonus.type];
  const confirmation = useRef<BottomSheetRef>(null);

  return (
    <>
      <OverviewInfoCardItem
        iconName="BonusCircle"
        value={bonus.bonusProgram ?? ''}
        label={t('overview.usedBonus')}
        additionalInfo={rows}
        buttonText={action && t(action.button)}
        buttonDisabled={!action?.isEnabled(bonus)}
        onButtonPress={() => confirmation.current?.present()}
      />
      {action ? (
        <BonusActionBottomSheet
          ref={confirmation}
          action={action}
          bonus={bonus}
          currency={account.currency}
        />
      ) : null}
    </>
  );
}

/** Shown while the backend is still crediting or settling a bonus. */
function LoadingBonusCard() {
  const { t } = useTranslation('funds');
  return (
    <Card variant="overview" flexDirection="row" alignItems="center" gap="s12">
      <ActivityIndicator size={18} color={COLORS.mainGreen} />
      <Text variant="secondary16-400" color="mainForeground" flexShrink={1}>
        {t('overview.bonusLoadingText')}
      </Text>
    </Card>
  );
}

const { active, archived, inProgress, workedOff } = BonusProgramToUserStatusOptions;

const STATUSES: Partial<Record<BonusProgramToUserStatusOptions, TextKey>> = {
  [active]: 'common:statuses.active',
  [archived]: 'common:statuses.archived',
  [inProgress]: 'common:statuses.in_progress',
  [workedOff]: 'common:statuses.workedOff',
};

const lots = (amount = 0) => Math.max(amount, 0).toFixed(2);
const time = (moment?: UtcTime) => (moment ? formatDateUtc(moment, 'D.MM.YYYY, hh:mm A') : '');

/** The rows of the expanded bonus card. Lots and profit are only shown for bonuses that have an action. */
function useBonusRows(account: MetaAccount, bonus: MetaAccountBonus): InfoRow[] {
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
