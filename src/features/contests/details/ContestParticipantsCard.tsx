import { keepPreviousData } from '@tanstack/react-query';
import { useEffect } from 'react';
import { api, type Contest, type ContestLeader, contestApi } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { API_URL } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Card, Icon, Picture, QueryView, Separator, Text, usePaging } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { AvatarImage, CardTitle, EmptyContests, Medal, PageControl, TableHeading } from '../components';

/**
 * Not scaled to the screen, because the texts in this column are not scaled either. A change of rank that does not
 * fit beside the place wraps below it.
 */
const PLACE_WIDTH = 68;

interface ContestParticipantsCardProps {
  contest: Contest;
  /** The time of the response that contained the contest. */
  contestUpdatedAt: number;
}

/** The leaderboard of a contest. */
export function ContestParticipantsCard({ contest, contestUpdatedAt }: ContestParticipantsCardProps) {
  const { t } = useTranslation('contests');
  const paging = usePaging([10]);
  const { skip, take } = paging;
  const query = contestApi.user.contest.participant.useGetLeadersQuery(
    skip,
    take,
    { contestId: contest.id, direction: 'asc' },
    { query: { queryKey: [contest.id, skip, take], staleTime: 0, placeholderData: keepPreviousData } },
  );
  const { refetch } = query;

  // Follows the contest, whose record tells the user's own place in the card above.
  useEffect(() => {
    if (contestUpdatedAt) refetch({ cancelRefetch: false });
  }, [contestUpdatedAt, refetch]);

  return (
    // Dimmed only until the first response for a page. Otherwise the card would flicker every minute.
    <Card gap="s12" opacity={query.isFetching && !query.isFetchedAfterMount ? 0.5 : 1}>
      <Box flexDirection="row" alignItems="center" gap="s8">
        <Icon name="SocialLeaderboard" width={RV(22)} />
        <CardTitle flex={1}>{t(contest.approveWinnersDate ? 'winners' : 'currentLeaders')}</CardTitle>
        <Icon name="People" width={RV(18)} color={COLORS.grayTitles} />
        <Text variant="secondary15-400" color="grayTitles">
          {contest.participantsCount}
        </Text>
      </Box>
      <Box flexDirection="row" gap="s8">
        <TableHeading width={PLACE_WIDTH}>{t('place')}</TableHeading>
        <TableHeading flex={1}>{t('participants')}</TableHeading>
        <TableHeading>{t('result')}</TableHeading>
      </Box>
      <Separator />
      <QueryView
        query={query}
        isEmpty={({ items }) => items.length === 0}
        empty={<EmptyContests title={t('noResultsYet')} iconName="NoContestWinners" />}
      >
        {({ items }) => items.map((leader) => <LeaderItem key={leader.participantId} leader={leader} />)}
      </QueryView>
      <PageControl paging={paging} query={query} />
    </Card>
  );
}

function LeaderItem({ leader }: { leader: ContestLeader }) {
  const { countryLogoId, participantId } = leader;
  // A nickname or a picture is shown only after it has passed the review.
  const info = leader.info?.personalDataStatus === 'approved' ? leader.info : undefined;
  const avatar = useCreateLinkWithToken({
    baseUrl: `${contestApi.guest.contest.participant.getImageUrl}/${participantId}`,
    queryParams: { version: info?.fileId ?? 0 },
  });

  return (
    <Box flexDirection="row" alignItems="center" gap="s8" minHeight={RV(26)}>
      <Place leader={leader} />
      <Box flex={1} flexDirection="row" alignItems="center" gap="s6">
        {countryLogoId ? (
          <Picture
            source={{ uri: `${API_URL}${api.guest.country.getLogoUrl}?id=${countryLogoId}` }}
            width={RV(20)}
            height={RV(14)}
          />
        ) : null}
        {info?.fileId ? <AvatarImage uri={avatar} size={RV(24)} /> : null}
        <Text variant="secondary14-400" color="gray900" numberOfLines={1} flexShrink={1}>
          {info?.nickname || leader.displayName}
        </Text>
      </Box>
      <Text variant="secondary14-500" color="gray900" numberOfLines={1} maxWidth="35%">
        {leader.result}
      </Text>
    </Box>
  );
}

const Place = ({ leader: { place, rank, isPositive, winnerInfo } }: { leader: ContestLeader }) => (
  <Box
    width={PLACE_WIDTH}
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    justifyContent="space-between"
    columnGap="sz2"
  >
    <Text variant="secondary14-500" color="contestPlace">
      {place}
    </Text>
    {winnerInfo?.approved && <Medal place={place} size={RV(18)} />}
    {rank ? (
      <Text variant="secondary12-500" color={rank > 0 ? 'rankUp' : 'fireDark'}>
        {`${isPositive ? '↑' : '↓'} ${Math.abs(rank)}`}
      </Text>
    ) : null}
  </Box>
);
