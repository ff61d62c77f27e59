import { useState } from 'react';
import type { ContestPrizePoolSettings, PrizePoolMilestone } from '@/api';
import { formatMoney, formatUsd } from '@/core/utils';
import { isRTL, useTranslation } from '@/i18n';
import {
  Box,
  CollapsibleContent,
  Gradient,
  Icon,
  InfoItem,
  Separator,
  ShowMoreAndLessButton,
  Text,
} from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { ContestBadge, GreyBox, TableHeading } from '../components';
import { filledShare, getNextIncrement, isReached } from '../rules';

interface PoolProps {
  prizePool: ContestPrizePoolSettings;
}

const wholeDollars = (amount: number) =>
  formatMoney(amount, { currency: 'USD', maxFractionDigits: 0, separator: '' });

const INDICATOR_WIDTH = 20;

export function ContestPrizePool({ prizePool }: PoolProps) {
  const { t } = useTranslation('contests');
  const start = wholeDollars(prizePool.startPrizePoolAmount);
  const top = wholeDollars(prizePool.maxPrizePoolAmount);
  const lots = prizePool.lotsAmontToIncrementPrizePool;
  const amount = formatMoney(getNextIncrement(prizePool), { currency: 'USD', separator: '' });

  return (
    <Box gap="s12">
      <InfoItem name="💎 Prizes Pool" textColorName="mainForeground" value={`${start}-${top}`} />
      <InfoItem
        name="💰 Current"
        textColorName="mainForeground"
        titleBoxValues={{ alignSelf: 'center' }}
        ValueComponent={
          <ContestBadge text={wholeDollars(prizePool.currentPrizePoolAmount)} backgroundColor="greenTag" />
        }
      />
      <Box height={53} justifyContent="flex-end" gap="sz4">
        <Box
          position="absolute"
          top={0}
          start={`${filledShare(prizePool) * 100}%`}
          style={{ marginStart: -INDICATOR_WIDTH / 2 }}
        >
          <Icon name="PrizePoolIndicator" width={INDICATOR_WIDTH} />
        </Box>
        <Box height={6} borderRadius={3} overflow="hidden">
          <Gradient colors={isRTL ? [COLORS.mainGreen, '#FFD24C'] : ['#FFD24C', COLORS.mainGreen]} />
        </Box>
        <Box flexDirection="row" justifyContent="space-between">
          <Text variant="secondary14-500" color="warning">
            {start}
          </Text>
          <Text variant="secondary14-500" color="green">
            {top}
          </Text>
        </Box>
      </Box>
      <Box flexDirection="row" gap="s8">
        <Icon name="ExclamationCircle" width={RV(18)} color={COLORS.mainGreen} />
        <Text variant="secondary14-400" color="green" flex={1}>
          {t('lotsToIncreasePrizePool', { amount, lots, count: lots })}
        </Text>
      </Box>
      {prizePool.milestones?.length > 0 && <ContestPrizePoolMilestones prizePool={prizePool} />}
    </Box>
  );
}

const ALWAYS_SHOWN = 2;

function ContestPrizePoolMilestones({ prizePool }: PoolProps) {
  const { t } = useTranslation('contests');
  const [isExpanded, setIsExpanded] = useState(false);
  const lots = prizePool.currentTotalLots ?? 0;
  const rows = prizePool.milestones.map((milestone) => (
    <ContestPrizePoolDetailsItem
      key={milestone.id}
      milestone={milestone}
      reached={isReached(milestone, prizePool)}
    />
  ));

  return (
    <GreyBox gap="s8">
      <ContestBadge
        text={`• ${t('funds:trade.lotsWithCount', { lots, count: lots })}`}
        backgroundColor="greenTag"
      />
      <Text variant="secondary16-600">{t('prizePoolMilestones.title')}</Text>
      <Text variant="secondary14-400">{t('prizePoolMilestones.description')}</Text>
      <Separator />
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="s8">
        <TableHeading>{t('prizePoolMilestones.milestones')}</TableHeading>
        <TableHeading>{t('prizePoolMilestones.prizesPool')}</TableHeading>
      </Box>
      <Box>
        {rows.slice(0, ALWAYS_SHOWN)}
        <CollapsibleContent expanded={isExpanded}>{rows.slice(ALWAYS_SHOWN)}</CollapsibleContent>
      </Box>
      {rows.length > ALWAYS_SHOWN && (
        <ShowMoreAndLessButton
          title={t(isExpanded ? 'common:hide' : 'common:show_all')}
          alignSelf="center"
          textDecorationLine="underline"
          expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </GreyBox>
  );
}

function ContestPrizePoolDetailsItem({
  milestone,
  reached,
}: {
  milestone: PrizePoolMilestone;
  reached: boolean;
}) {
  const { t } = useTranslation('funds');
  const lots = milestone.milestoneLots;
  return (
    <Box flexDirection="row" alignItems="center" paddingVertical="s6">
      <Box flex={1} flexDirection="row" alignItems="center" gap="s4">
        {reached && <Icon name="CheckCircle" width={RV(16)} />}
        <Text variant="secondary14-500" color={reached ? 'summerDark' : 'gray500'} flexShrink={1}>
          {t('trade.lotsWithCount', { lots, count: lots })}
        </Text>
      </Box>
      <Icon name="ListArrow" width={RV(16)} color={COLORS.gray400} />
      <Text variant="secondary14-500" color={reached ? 'green' : 'gray900'} flex={1} textAlign="right">
        {`+ ${formatUsd(milestone.milestoneBonus)}`}
      </Text>
    </Box>
  );
}
