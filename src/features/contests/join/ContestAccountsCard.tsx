/*
 * Lets the user pick the account that enters a contest. The card takes its flags from the join
 * rules and settles on at most one message, then shows either a paged list of accounts or, when
 * the user is blocked or the contest is full, only an icon. The list loads one page at a time and
 * passes each account to a row component together with the contest and the permission to join.
 * Card and list apply the same rules to the same contest data, so they agree on whether joining is
 * allowed.
 */
import { useNavigation } from '@react-navigation/native';
import { keepPreviousData } from '@tanstack/react-query';
import { type ContestSingleResult, contestApi } from '@/api';
import { areAwaited, useTerms } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, Card, FetchingOverlay, Icon, QueryView, Text, usePaging } from '@/ui/kit';
import { CardTitle, ContestBadge, EmptyContests, PageControl, TableHeading } from '../components';
import { useContestButtonsValidation } from '../rules';
import { ContestsAccountItem } from './ContestsAccountItem';

export function ContestAccountsCard({ data }: { data: ContestSingleResult }) {
  const { t } = useTranslation('contests');
  const rules = useContestButtonsValidation(data);
  const { contest, participant } = data;

  // The first match wins, so the order matters. A user who left a full contest that allows
  // rejoining, with connections to spare, has both showFullMessage and isBlocked set. Testing
  // isBlocked first would leave this user without a message, because no case inside that branch
  // applies.
  const messageOf = () => {
    if (rules.showFullMessage) return t('contestIsFull');
    if (rules.isBlocked) {
      // This can hold together with isOutForGood, for example when a user who may not rejoin has
      // also used 2 of 2 connections. The message about the limit then takes precedence.
      if (rules.showConnectionsLimitMessage) return t('cannotJoinConnectionsLimitReached');
      if (rules.isOutForGood) return t('accountsTable.youCannotRejoinContestPreviouslyLeft');
      // A blocked user may get no message at all. Someone who left a contest that is now running
      // without late joining, and who is below the connections limit, falls through to undefined
      // here, and the card shows only the icon.
      const isBarred = participant?.status === 'disqualified' && !contest.conditions.allowMultipleJoin;
      return isBarred ? t('accountsTable.cannotJoinDisqualified') : undefined;
    }
    if (contest.status === 'upcoming') return t('accountsTable.registrationComingSoon');
    // isJoinAllowed is false for a user who has already joined, since the rules hide the join
    // button then. The status is therefore tested separately, so that this user also gets the text
    // above the list.
    const isChoosing = rules.isJoinAllowed || participant?.status === 'joined';
    return isChoosing ? t('accountsTable.selectAccountParticipateContest') : undefined;
  };
  const message = messageOf();

  return (
    <Card gap="s12">
      <CardTitle>{t('accounts')}</CardTitle>
      {message ? (
        <Text variant="secondary15-400" color="grayTitles">
          {message}
        </Text>
      ) : null}
      {/* In a full contest, the list would still offer a deposit and a new account. */}
      {rules.isBlocked || rules.showFullMessage ? (
        <BlockedParticipantView />
      ) : (
        <ContestAccountsList data={data} />
      )}
    </Card>
  );
}

function ContestAccountsList({ data }: { data: ContestSingleResult }) {
  const { t } = useTranslation('contests');
  const { showConnectionsLimit, isJoinAllowed } = useContestButtonsValidation(data);
  const { id, conditions } = data.contest;
  const paging = usePaging();
  // Both values are part of the query key, so each page is cached separately. The previous page
  // stays visible as placeholder data until the next one arrives.
  const { skip, take } = paging;
  // A deposit, a new account or another entry fee may change which accounts can join.
  const query = contestApi.user.contest.useGetMetaAccountsRangeQuery(skip, take, id, {
    query: { queryKey: [skip, take, id], ...useTerms(), placeholderData: keepPreviousData },
  });

  // Without a suitable account the user can still open one, so the button appears here as well as
  // above a filled list. A contest without accountTypes puts an empty string into the title.
  const empty = (
    <EmptyContests
      iconName="NoContestWinners"
      title={t('youDontHaveSuitableAccountToParticipate', {
        accountTypes: data.accountTypes?.join(', ') ?? '',
      })}
    >
      <CreateAccountButton />
    </EmptyContests>
  );

  return (
    <>
      <QueryView query={query} isEmpty={({ count }) => !count} empty={empty}>
        {({ items }) => (
          <Box gap="s12">
            <Box alignItems="flex-start" gap="s12">
              <CreateAccountButton />
              {showConnectionsLimit && (
                <ConnectionsBadge used={data.userConnectionsCount ?? 0} limit={conditions.connectionsLimit} />
              )}
            </Box>
            <AccountsTableHeader />
            {items.map((account) => (
              <ContestsAccountItem
                key={account.id}
                data={data}
                account={account}
                isJoinAllowed={isJoinAllowed}
              />
            ))}
            <FetchingOverlay isVisible={query.isFetching && areAwaited(query)} />
          </Box>
        )}
      </QueryView>
      <PageControl paging={paging} query={query} />
    </>
  );
}

const BlockedParticipantView = () => (
  <Box alignItems="center" paddingVertical="s16">
    <Icon name="NoShowAccountsForContest" />
  </Box>
);

/**
 * The list renders this badge only when showConnectionsLimit holds, which requires a limit other
 * than null and zero. With used 1 and limit 2 the text starts with "1/2", and the count selects
 * the plural form of the words after it.
 */
function ConnectionsBadge({ used, limit }: { used: number; limit?: number | null }) {
  const { t } = useTranslation('contests');
  const text = `${used}/${limit} ${t('accountsTable.connectionsUsed', { count: used })}`;
  return <ContestBadge icon="Connections" backgroundColor="greenTag" color="summerDark" text={text} />;
}

function AccountsTableHeader() {
  const { t } = useTranslation('contests');
  return (
    <Box flexDirection="row" gap="s8">
      <TableHeading flex={1}>{t('accounts')}</TableHeading>
      <TableHeading flex={1}>{t('accountsTable.balance')}</TableHeading>
      <TableHeading flex={1} textAlign="right">
        {t('accountsTable.details')}
      </TableHeading>
    </Box>
  );
}

function CreateAccountButton() {
  const { t } = useTranslation('contests');
  const { navigate } = useNavigation();
  return (
    <Button
      variant="greyButton"
      size="md"
      paddingHorizontal="s20"
      textProps={{ numberOfLines: 1 }}
      onPress={() => navigate(MainStackScreens.AddAccountType)}
    >
      {t('accountsTable.openAccount')}
    </Button>
  );
}
