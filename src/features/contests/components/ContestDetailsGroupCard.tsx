import type { ContestGroupBreakdown, ContestInGroup, ContestParticipant, ContestSingleResult } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { formatDate, formatMoney } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { NON_BREAKABLE_SPACE } from '@/ui/constants';
import { Box, Card, Disc, Icon, Text, Tooltip } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { NONE } from '../wording';
import { GreyBox } from './rows';

/** The series that the contest belongs to. Renders nothing if there is none. */
export function ContestDetailsGroupCard({
  data: { groupBreakdown: series, participant },
}: {
  data: ContestSingleResult;
}) {
  const { t } = useTranslation('contests');
  const localize = useLocalizable();
  if (!series) return null;

  const { rewardValue, rewardType, contests, ranking } = series;
  const steps = contests
    .filter(({ status }) => status !== 'deleted')
    .sort((a, b) => a.orderInGroup - b.orderInGroup);
  const isAmount = rewardType === 'fixedAmount';

  return (
    <Card gap="s12">
      <Box flexDirection="row" gap="s8">
        <Icon name="ContestGroup" width={RV(22)} color={COLORS.mainGreen} />
        <Text variant="secondary18-600" accessibilityRole="header" flex={1}>
          {`${t('groupContests.partOfContestSeriesTitle')}: `}
          <Text variant="secondary18-600" color="green">
            {localize(series.displayName)}
          </Text>
        </Text>
      </Box>
      <Text variant="secondary15-400" color="grayTitles">
        {t('groupContests.partOfContestSeriesDescription', { n: steps.length })}
        {rewardValue ? ` ${t('groupContests.partOfContestSeriesDescriptionReward')}` : null}
      </Text>
      {rewardValue ? (
        <GreyBox>
          <Text variant="secondary16-600">{t('groupContests.seriesBonusTitle')}</Text>
          <Text variant="secondary14-400">
            <Trans
              i18nKey={
                isAmount
                  ? 'contests:groupContests.seriesBonusDescription'
                  : 'contests:groupContests.seriesBonusDescriptionX'
              }
              values={{
                reward: isAmount
                  ? formatMoney(rewardValue, { currency: 'USD', separator: NON_BREAKABLE_SPACE })
                  : rewardValue,
              }}
              components={{ green: <Text variant="secondary14-600" color="green" /> }}
            />
          </Text>
        </GreyBox>
      ) : null}
      <Box>
        {steps.map((step) => (
          <GroupStep key={step.id} step={step} isLast={step === steps.at(-1)} />
        ))}
      </Box>
      {ranking?.totalRankingApplicable && contests.some(({ participantStatus }) => participantStatus) && (
        <OverallRanking ranking={ranking} participant={participant} />
      )}
    </Card>
  );
}

const MARK = 20;

function GroupStep({ step, isLast }: { step: ContestInGroup; isLast: boolean }) {
  const { t } = useTranslation('contests');
  const { status, participantStatus } = step;
  const isLocked = status === 'new';
  const isPassed = status === 'finished' || status === 'canceled';
  const isUpcoming = status === 'upcoming';
  const isJoined = participantStatus === 'joined';
  const isDone = isPassed && isJoined;
  const isCurrent = !isPassed && !isLocked && (isJoined || (!participantStatus && !isUpcoming));
  const plainColor = isLocked ? 'grayTitles' : 'mainForeground';

  return (
    <Box flexDirection="row" gap="s12">
      <Box alignItems="center">
        <Disc
          size={MARK}
          borderWidth={isDone ? 0 : 1}
          borderColor="gray300"
          backgroundColor={isDone ? 'green' : 'transparent'}
        >
          {isDone && <Icon name="Check" width={14} color={COLORS.white} />}
          {isCurrent && <Disc size={12} backgroundColor="green" />}
        </Disc>
        {!isLast && <Box flex={1} width={2} backgroundColor={isDone ? 'green' : 'gray300'} />}
      </Box>
      <Box flex={1} gap="s2" paddingBottom={isLast ? '0' : 's16'}>
        <Box flexDirection="row" alignItems="center" gap="s6">
          <Text variant="secondary16-500" color={isJoined ? 'green' : plainColor} flexShrink={1}>
            {step.name}
          </Text>
          {isLocked && (
            <Tooltip
              iconName="Lock"
              iconColor="grayTitles"
              iconSize={RV(16)}
              tooltipText={t('groupContests.lockedTooltip')}
              disableBackgroundDim
            />
          )}
          {isUpcoming && <Icon name="Lock" width={RV(16)} color={COLORS.grayTitles} />}
        </Box>
        <Text variant="secondary14-400">
          {[step.startDate, step.endDate].map((day) => formatDate(day, 'DD MMM, YYYY')).join(' - ')}
        </Text>
      </Box>
    </Box>
  );
}

interface OverallRankingProps {
  ranking: ContestGroupBreakdown['ranking'];
  participant?: ContestParticipant | null;
}

function OverallRanking({ ranking: { place, totalParticipants }, participant }: OverallRankingProps) {
  const { t } = useTranslation('contests');
  const isOut = participant && participant.status !== 'joined';
  return (
    <GreyBox flexDirection="row" alignItems="center" gap="s12">
      <Icon name="People" color={COLORS.mainGreen} />
      <Box flex={1} gap="s4">
        <Box flexDirection="row" alignItems="center" gap="s6">
          <Text variant="secondary14-500" flexShrink={1}>
            {t('groupContests.overallRankingInSeriesTitle')}
          </Text>
          <Tooltip
            iconName="QuestionInCircle"
            tooltipText={t(
              isOut
                ? 'groupContests.overallRankingTooltipRejoin'
                : 'groupContests.overallRankingTooltipResult',
            )}
          />
        </Box>
        <Text variant="secondary14-400" lineHeight={22}>
          <Trans
            i18nKey="contests:groupContests.overallRankingInSeriesDescription"
            values={{
              position: place && participant?.status !== 'disqualified' ? `№${place}` : NONE,
              count: totalParticipants,
            }}
            components={{ dark: <Text variant="secondary18-600" /> }}
          />
        </Text>
      </Box>
    </GreyBox>
  );
}
