/*
 * Draws the card of one contest in the list of available contests: badges, first prize, conditions
 * and the way to the details. Most of the content comes from the contest passed in, while the
 * first prize is requested separately for each card. The prize therefore fills in on its own, and
 * the rest of the card does not wait for it.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { type Contest, contestApi } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Box, Button, Card, Icon, Pressable, Separator, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import {
  AvailableContestsImage,
  ContestCardBadge,
  ContestDetails,
  ContestGroupChip,
  ContestInfoRow,
  ContestJoinedBadge,
  ContestStatusBadge,
  EntryFeeRow,
} from '../components';
import { contestMoney, useContestPrizeName, useContestWinningConditionsValue } from '../wording';

/**
 * With memo, a card is not rendered again by its parent as long as it receives the same contest
 * object. A changed contest must therefore arrive as a new object, because a change inside the old
 * one would go unnoticed.
 */
export const AvailableContestsItem = memo(function AvailableContestsItem({ contest }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  const { navigate } = useNavigation();
  const title = useLocalizable()(contest.displayName);
  // A minimum balance of zero or none hides its row below, whereas the winning seats are passed on
  // whatever their value.
  const { minBalance, winningSeats } = contest.conditions;
  const winningConditions = useContestWinningConditionsValue(contest.conditions.winningConditions);
  // Shared by the title and the button, so both open the same screen. The localized title travels
  // with the id as a route parameter.
  const openDetails = () => navigate(MainStackScreens.ContestDetails, { id: contest.id, title });

  return (
    <Card {...screenReader.frame({ role: 'group', 'aria-label': title })} gap="s12">
      <AvailableContestsImage contestId={contest.id} />
      <Box flexDirection="row" flexWrap="wrap" gap="s8">
        <ContestStatusBadge status={contest.status} />
        <ContestCardBadge contest={contest} />
      </Box>
      <ContestJoinedBadge contest={contest} />
      <ContestGroupChip item={contest} />
      <Pressable onPress={openDetails}>
        <Text variant="primary22-700">{title}</Text>
      </Pressable>
      <Separator />
      <FirstPrize contestId={contest.id} />
      <Separator />
      <ContestDetails contest={contest} />
      <Separator />
      <EntryFeeRow contest={contest} />
      {minBalance ? (
        <ContestInfoRow
          iconName="Savings"
          title={t('contestCard.minBalance')}
          value={contestMoney(minBalance, contest)}
        />
      ) : null}
      <ContestInfoRow iconName="WinningSeats" title={t('contestCard.winningSeats')} value={winningSeats} />
      <ContestInfoRow
        iconName="WinningCondition"
        title={t('contestCard.winningConditions')}
        value={winningConditions}
      />
      <Button variant="primary" size="ml" marginTop="s4" onPress={openDetails}>
        {t('openDetails')}
      </Button>
    </Card>
  );
});

/**
 * Requests a range that starts at 0 and takes 1, so only the first reward is loaded. The contest
 * id in the query key keeps the prizes of different cards apart.
 */
function FirstPrize({ contestId }: { contestId: number }) {
  const { data } = contestApi.user.contest.useGetRangeRewardsQuery(0, 1, contestId, {
    query: { queryKey: [contestId, 0, 1] },
  });
  // Until the response arrives, or if it contains no rewards, the hook receives undefined. It is
  // called in either case, since hooks must run in the same order on each render.
  const name = useContestPrizeName(data?.items?.[0]);
  return (
    <Box flexDirection="row" alignItems="center" gap="s8">
      <Icon name="Trophy" width={RV(22)} color={COLORS.mainGreen} />
      <Text variant="secondary17-600" flex={1}>
        {name}
      </Text>
    </Box>
  );
}
