/** What the cards of participations and rewards have in common. */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { ContestPrize, UserContest, UserContestsFilter } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Pressable, Text, usePaging } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { ContestGroupChip, ContestInfoRow } from '../components';
import type { PageQuery } from '../components/lists';
import { shouldShowAccountInfo } from '../rules';
import { contestMoney, contestTime, resultText, useContestPrizeName } from '../wording';

interface Of {
  item: UserContest;
}

export const CARD_BUTTON = {
  iconColor: 'darkGreenTag',
  iconSize: RV(20),
  padding: 's10',
  borderRadius: RV(12),
  backgroundColor: 'darkGreenTagBackground',
} as const;

type UseRange<Item> = (
  skip: number,
  take: number,
  filter: UserContestsFilter,
  options: { query: { queryKey: number[] } },
) => PageQuery<Item>;

const keyExtractor = ({ participantId }: UserContest) => String(participantId);

/** The list props for one page of the user's contest cards, the newest first. */
export function useUserCards<Item extends UserContest>(useRange: UseRange<Item>) {
  const paging = usePaging();
  const { skip, take } = paging;
  const query = useRange(skip, take, { direction: 'desc' }, { query: { queryKey: [skip, take] } });
  return { paging, query, keyExtractor };
}

export const hasPlace = ({ place, contestStatus, participant }: UserContest) =>
  !!place && shouldShowAccountInfo(contestStatus, participant);

export function ContestLink({ item: { contestId: id, contestName: title }, login }: Of & { login?: string }) {
  const { navigate } = useNavigation();
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => navigate(MainStackScreens.ContestDetails, { id, title, login })}
    >
      <Text variant="secondary18-600" color="contestSecondTextColor" textDecorationLine="underline">
        {title}
      </Text>
    </Pressable>
  );
}

interface RewardRowProps extends Of {
  title: string;
  amount?: number | null;
  prize?: ContestPrize | null;
}

/** Shows the amount that was won or, if there is none, the name of the prize. */
export function RewardRow({ item, title, amount, prize }: RewardRowProps) {
  const name = useContestPrizeName(prize);
  return <ContestInfoRow title={title} value={amount ? contestMoney(amount, item) : name} />;
}

export function GroupRow({ item }: Of) {
  const { t } = useTranslation('contests');
  if (!item.groupId) return null;
  return (
    <ContestInfoRow title={t('groupContests.group')} value={item.groupName ?? ''}>
      <Box>
        <ContestGroupChip item={item} isShort />
      </Box>
    </ContestInfoRow>
  );
}

/** `children` are shown between the result and the dates. */
export function ResultAndDates({ item, children }: Of & { children?: ReactNode }) {
  const { t } = useTranslation('contests');
  return (
    <>
      <ContestInfoRow title={t('accountInfo.result')} value={resultText(item.contestStatus, item.result)} />
      {children}
      <ContestInfoRow title={t('userCard.startDate')} value={contestTime(item.startDate)} />
      <ContestInfoRow title={t('userCard.endDate')} value={contestTime(item.endDate)} />
    </>
  );
}
