import type { Contest, ContestStatusOptions, PlaceInSeries } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { type TextPath, useTranslation } from '@/i18n';
import { Box, Icon, type IconName, Text } from '@/ui/kit';
import { type ColorToken, RV, useTheme } from '@/ui/theme';
import { isWinnerOf } from '../rules';

interface ContestBadgeProps {
  title: string;
  backgroundColor: ColorToken;
  color?: ColorToken;
  iconName?: IconName;
}

export function ContestBadge({
  title,
  backgroundColor,
  color = 'contestBadgeColor',
  iconName,
}: ContestBadgeProps) {
  const { colors } = useTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      maxWidth="100%"
      gap="s6"
      paddingHorizontal="s12"
      paddingVertical="s4"
      borderRadius={RV(20)}
      backgroundColor={backgroundColor}
    >
      {iconName && <Icon name={iconName} width={RV(16)} color={colors[color]} />}
      <Text variant="secondary14-500" color={color} numberOfLines={1} flexShrink={1}>
        {title}
      </Text>
    </Box>
  );
}

const STATUSES: Record<ContestStatusOptions, [TextPath<'contests'>, ColorToken, IconName?]> = {
  new: ['statuses.new', 'contestStatusNew', 'Bonus'],
  upcoming: ['statuses.upcoming', 'contestStatusUpcoming'],
  registrationOpen: ['statuses.registrationOpen', 'contestStatusRegistrationOpen'],
  comingSoon: ['statuses.comingSoon', 'contestStatusComingSoon'],
  running: ['statuses.running', 'contestStatusRunning'],
  finished: ['statuses.finished', 'contestStatusFinished'],
  canceled: ['statuses.cancelled', 'contestStatusCancelled'],
  deleted: ['statuses.deleted', 'contestStatusDeleted'],
};

export function ContestStatusBadge({ status }: { status: ContestStatusOptions }) {
  const { t } = useTranslation('contests');
  if (!(status in STATUSES)) return null;
  const [title, backgroundColor, iconName] = STATUSES[status];
  return <ContestBadge title={t(title)} backgroundColor={backgroundColor} iconName={iconName} />;
}

/** How it has ended for the person. */
export function ContestCardBadge({ contest: { status, participant } }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  if (participant?.status === 'disqualified') {
    return (
      <ContestBadge
        title={t('participantStatuses.disqualified')}
        backgroundColor="contestBadgeDisqualified"
      />
    );
  }
  if (!isWinnerOf(status, participant)) return null;
  return (
    <ContestBadge
      title={t('participantStatuses.winner')}
      backgroundColor="contestBadgeWinner"
      iconName="Trophy"
    />
  );
}

export function ContestJoinedBadge({ contest: { status, participant } }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  const login = participant?.metaAccount?.login;
  if (!login || participant.status !== 'joined' || status === 'finished') return null;
  return (
    <ContestBadge
      title={`${t('participantStatuses.joined')}: ${login}`}
      backgroundColor="contestBadgeJoined"
      iconName="CheckCircle"
    />
  );
}

export function ContestGroupChip({ item, isShort }: { item: PlaceInSeries; isShort?: boolean }) {
  const { t } = useTranslation('contests');
  const groupName = useLocalizable()(item.groupDisplayName);
  if (!item.contestInGroupCount || typeof item.orderInGroup !== 'number' || !groupName) return null;
  const part = `${item.orderInGroup} / ${item.contestInGroupCount}`;
  return (
    <ContestBadge
      title={isShort ? part : t('groupContests.partOfGroupName', { groupName, part })}
      backgroundColor="pinkContest"
    />
  );
}
