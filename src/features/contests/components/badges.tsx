import type { ComponentProps } from 'react';
import type { Contest, ContestStatusOptions, PlaceInSeries } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { type TextPath, useTranslation } from '@/i18n';
import type { IconName } from '@/ui/kit';
import { Pill } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';
import { isWinnerOf } from '../rules';

export const ContestBadge = (pill: ComponentProps<typeof Pill>) => (
  <Pill color="contestBadgeColor" alignSelf="flex-start" maxWidth="100%" {...pill} />
);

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
  return <ContestBadge text={t(title)} backgroundColor={backgroundColor} icon={iconName} />;
}

/** Shows whether the user has won or has been disqualified. */
export function ContestCardBadge({ contest: { status, participant } }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  if (participant?.status === 'disqualified') {
    return (
      <ContestBadge text={t('participantStatuses.disqualified')} backgroundColor="contestBadgeDisqualified" />
    );
  }
  if (!isWinnerOf(status, participant)) return null;
  return (
    <ContestBadge text={t('participantStatuses.winner')} backgroundColor="contestBadgeWinner" icon="Trophy" />
  );
}

export function ContestJoinedBadge({ contest: { status, participant } }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  const login = participant?.metaAccount?.login;
  if (!login || participant.status !== 'joined' || status === 'finished') return null;
  return (
    <ContestBadge
      text={`${t('participantStatuses.joined')}: ${login}`}
      backgroundColor="contestBadgeJoined"
      icon="CheckCircle"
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
      text={isShort ? part : t('groupContests.partOfGroupName', { groupName, part })}
      backgroundColor="pinkContest"
    />
  );
}
