import { keepPreviousData } from '@tanstack/react-query';
import { type Contest, type ContestPrize, contestApi } from '@/api';
import { useTranslation } from '@/i18n';
import { Box, Card, QueryView, Separator, Text, usePaging } from '@/ui/kit';
import { CardTitle, Medal, PageControl, TableHeading } from '../components';
import { useContestPrizeName } from '../wording';
import { ContestPrizePool } from './ContestPrizePool';

export function ContestRewardsCard({ contest: { id, conditions } }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  const paging = usePaging([10]);
  const { skip, take } = paging;
  const query = contestApi.user.contest.useGetRangeRewardsQuery(skip, take, id, {
    query: { queryKey: [id, skip, take], staleTime: 0, placeholderData: keepPreviousData },
  });

  return (
    <Card gap="s12" opacity={query.isFetching && !query.isError ? 0.5 : 1}>
      <CardTitle>{t('rewards')}</CardTitle>
      {conditions.prizePoolSettings && <ContestPrizePool prizePool={conditions.prizePoolSettings} />}
      <Box flexDirection="row" justifyContent="space-between">
        <TableHeading>{t('place')}</TableHeading>
        <TableHeading>{t('reward')}</TableHeading>
      </Box>
      <Separator />
      <QueryView query={query}>
        {({ items }) =>
          [...items]
            .sort((a, b) => a.winningPlace - b.winningPlace)
            .map((prize) => <PrizeRow key={prize.winningPlace} prize={prize} />)
        }
      </QueryView>
      <PageControl paging={paging} query={query} />
    </Card>
  );
}

function PrizeRow({ prize }: { prize: ContestPrize }) {
  const { t } = useTranslation('contests');
  const name = useContestPrizeName(prize);
  return (
    <Box flexDirection="row" alignItems="center" gap="s8">
      <Medal place={prize.winningPlace} />
      <Text variant="secondary15-400" color="gray900">
        {t('place_number', { place: prize.winningPlace })}
      </Text>
      <Text variant="secondary15-500" color="gray900" flex={1} textAlign="right" numberOfLines={3}>
        {name}
      </Text>
    </Box>
  );
}
