import type { ComponentType } from 'react';
import type { MetaAccount } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { copiesOnMt4, isDemoAccountDisabledBeforeContest, isInvestorAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Card, MaintenanceAlert, Text } from '@/ui/kit';
import { ContestTradeDisabledCard } from '../components/ContestTradeDisabledCard';
import { BalanceInfoCard } from './BalanceInfoCard';
import { BonusInfoCard } from './BonusInfoCard';
import { LeverageInfoCard } from './LeverageInfoCard';
import type { OverviewCardProps } from './OverviewInfoCardItem';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';
import { PlatformInfoCard } from './PlatformInfoCard';
import { StrategyInfoCard } from './StrategyInfoCard';

interface OverviewCard {
  name: string;
  Card: ComponentType<OverviewCardProps>;
  /** Whether an account has the card. Default: every account has it. */
  isShown?: (account: MetaAccount) => boolean;
}

/** The cards of an account's overview, from top to bottom. */
export const overviewCards: OverviewCard[] = [
  { name: 'maintenance', Card: MaintenanceNotice, isShown: ({ metaServerEnabled }) => !metaServerEnabled },
  { name: 'balance', Card: BalanceInfoCard },
  { name: 'type', Card: AccountTypeInfoCard },
  { name: 'leverage', Card: LeverageInfoCard },
  { name: 'strategy', Card: StrategyInfoCard, isShown: isInvestorAccount },
  { name: 'platform', Card: PlatformInfoCard, isShown: (account) => !copiesOnMt4(account) },
  { name: 'bonus', Card: BonusInfoCard },
  { name: 'contest', Card: ContestInfoCard, isShown: ({ contest }) => !!contest },
  { name: 'demo', Card: DemoNotice, isShown: ({ isDemo }) => isDemo },
  {
    name: 'contest to come',
    Card: ContestToComeNotice,
    isShown: ({ contest }) => !!contest && isDemoAccountDisabledBeforeContest(contest),
  },
];

function MaintenanceNotice() {
  return (
    <Card variant="overview">
      <MaintenanceAlert translationKey="common:maintenanceAlerts.account" marginTop="0" />
    </Card>
  );
}

function AccountTypeInfoCard({ account }: OverviewCardProps) {
  const { t } = useTranslation('funds');
  return (
    <OverviewInfoCardItem
      iconName="NoteCircle"
      value={account.type ?? ''}
      label={t('overview.accountType')}
    />
  );
}

function ContestInfoCard({ account: { contest } }: OverviewCardProps) {
  const { t } = useTranslation('contests');
  const localize = useLocalizable();
  return (
    <OverviewInfoCardItem
      iconName="ContestCircle"
      value={localize(contest?.displayName)}
      label={t('contestName')}
    />
  );
}

function DemoNotice() {
  const { t } = useTranslation('funds');
  return (
    <Card variant="overview">
      <Text variant="secondary14-400" color="grayTitles">
        {t('overview.demoAccountDeleteConditionInfo')}
      </Text>
    </Card>
  );
}

function ContestToComeNotice({ account: { contest } }: OverviewCardProps) {
  return contest ? (
    <ContestTradeDisabledCard contestId={contest.id} contestName={contest.contestName} />
  ) : null;
}
