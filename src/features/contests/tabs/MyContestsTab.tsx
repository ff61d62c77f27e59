import { contestApi, type UserContest } from '@/api';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Card, Icon, Separator, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import {
  ContestInfoRow,
  ContestStatusBadge,
  EmptyContests,
  RecyclingListWithPagination,
} from '../components';
import { isWinnerOf } from '../rules';
import { NONE, useParticipantStatus } from '../wording';
import { ParticipantProfile } from './ParticipantProfile';
import { ContestLink, GroupRow, hasPlace, ResultAndDates, RewardRow, useUserCards } from './userCard';

export function MyContestsTab() {
  const { t } = useTranslation('contests');
  const list = useUserCards(contestApi.user.contest.useGetUserContestsRangeQuery);
  return (
    <RecyclingListWithPagination
      {...list}
      renderItem={({ item }) => <MyContestsTabItem item={item} />}
      empty={<EmptyContests title={t('noContestsToDisplay')} iconName="NoContests" />}
    />
  );
}

function MyContestsTabItem({ item }: { item: UserContest }) {
  const { t } = useTranslation('contests');
  const { contestStatus, participant, login } = item;
  const status = useParticipantStatus(item.participantDisplayStatus);

  return (
    <Card {...screenReader.frame({ role: 'group', 'aria-label': item.contestName })} gap="s12">
      <ContestStatusBadge status={contestStatus} />
      <ContestLink item={item} login={login} />
      <Separator />
      <RewardRow
        item={item}
        title={t('userCard.maxReward')}
        amount={participant?.winnerInfo?.amountToReward}
        prize={item.maxReward}
      />
      <GroupRow item={item} />
      <ContestInfoRow title={t('accountInfo.account')} value={`${login} (${item.type})`} />
      {isWinnerOf(contestStatus, participant) ? (
        <ContestInfoRow title={t('userCard.status')}>
          <Icon name="Trophy" width={RV(18)} color={COLORS.mainGreen} />
          <Text variant="secondary15-500">{t('participantStatuses.winner')}</Text>
        </ContestInfoRow>
      ) : (
        <ContestInfoRow title={t('userCard.status')} value={status} />
      )}
      <ResultAndDates item={item}>
        <ContestInfoRow
          title={t('accountInfo.place')}
          value={hasPlace(item) ? `${item.place}/${item.participantsCount}` : NONE}
        />
      </ResultAndDates>
      <Separator />
      {/* The list recycles its cards. The key keeps text typed for one contest out of the card of another. */}
      <ParticipantProfile key={item.participantId} item={item} />
    </Card>
  );
}
