import type {
  ContestAccount,
  ContestGroupBreakdown,
  ContestLeader,
  ContestParticipant,
  ContestParticipantInfo,
  ContestParticipantStatusOptions,
  ContestValidationEnumOptions,
  ContestWinnerInfo,
  MetaAccount,
  UserContest,
} from '@/api';
import { perWorld } from '../../area';
import type { Person } from '../../people';
import { byId } from '../../refusal';
import { english } from '../../seeding';
import type { World } from '../../world';
import {
  amountFor,
  conditionsOf,
  contestOf,
  morningIn,
  type Planned,
  prizeFor,
  programme,
  SERIES,
} from './programme';

/** The participation of one account in one contest. */
interface Entry {
  id: number;
  contest: Planned;
  person: Person;
  account: MetaAccount;
  status: ContestParticipantStatusOptions;
  /** Defaults to the last place, behind all rivals. */
  place?: number;
  info: ContestParticipantInfo;
  avatar?: Buffer;
}

export const plannedOf = perWorld(programme);

/** All entries, the newest first. */
export const entriesOf = perWorld((): Entry[] => []);

export const findContest = (world: World, id: string | number) => byId(plannedOf(world), id);

export const entriesBy = (person: Person, contest?: Planned) =>
  entriesOf(person.world).filter(
    (entry) => entry.person === person && (!contest || entry.contest === contest),
  );

export const isOver = ({ status }: Planned) => status === 'finished' || status === 'canceled';

export function enter(person: Person, contest: Planned, account: MetaAccount, given?: Partial<Entry>) {
  const entry: Entry = {
    id: person.world.nextId(),
    contest,
    person,
    account,
    status: 'joined',
    info: {},
    ...given,
  };
  entriesOf(person.world).unshift(entry);
  if (entry.status !== 'joined' || isOver(contest)) return;
  const { depositForbidden, withdrawalForbidden } = conditionsOf(contest);
  account.contest ??= {
    id: contest.id,
    contestName: contest.name,
    displayName: english(contest.name),
    startDate: morningIn(contest.startsIn),
    disabledBeforeRunningContest: !!contest.isDemo,
    depositForbidden,
    withdrawalForbidden,
  };
}

/** Returns all participants, the leader first. A number stands for a rival, who is not a person of the preview. */
function fieldOf(world: World, contest: Planned) {
  const field: (Entry | number)[] = Array.from({ length: contest.rivals }, (_, rival) => rival + 1);
  for (const entry of [...entriesOf(world)].reverse()) {
    if (entry.contest === contest && entry.status === 'joined')
      field.splice((entry.place ?? Infinity) - 1, 0, entry);
  }
  return field;
}

export const publicContest = (world: World, contest: Planned) =>
  contestOf(contest, fieldOf(world, contest).length, world.address);

const hasWon = (contest: Planned, place: number) =>
  contest.status === 'finished' && place > 0 && place <= conditionsOf(contest).winningSeats;

function resultAt(contest: Planned, place: number) {
  const figure = (contest.startsIn < 0 && place ? 320 / Math.sqrt(place) : 0).toFixed(2);
  return { growth: `${figure}%`, tradedLots: figure, absoluteProfit: `$ ${figure}` }[
    conditionsOf(contest).winningConditions
  ];
}

const NAMES = ['Amara O.', 'Luis F.', 'Minh T.', 'Sofia R.', 'Kwame A.', 'Priya N.', 'Jonas W.'];

export const leadersOf = (world: World, contest: Planned) =>
  fieldOf(world, contest).map((who, ahead): ContestLeader => {
    const place = ahead + 1;
    const rank = contest.status === 'running' ? ((place * 5) % 7) - 3 : 0;
    const winnerInfo = hasWon(contest, place) ? { approved: true } : null;
    const standing = { place, rank, isPositive: rank > 0, result: resultAt(contest, place), winnerInfo };
    if (typeof who !== 'number') {
      const { firstName, lastName, countryId } = who.person.user;
      return {
        ...standing,
        participantId: who.id,
        displayName: `${firstName} ${lastName.charAt(0)}.`,
        countryLogoId: countryId,
        info: who.info,
      };
    }
    return {
      ...standing,
      participantId: who,
      displayName: `${NAMES[who % NAMES.length]}`,
      countryLogoId: (who % 7) + 1,
      info: {
        nickname: `PipHunter${who}`,
        fileId: who,
        personalDataStatus: who % 3 === 1 ? 'approved' : 'notVerified',
      },
    };
  });

const accountBlock = ({ id, login, name, type }: MetaAccount) => ({
  id,
  login: String(login),
  name,
  type: { name: type },
});

export function participantOf(entry: Entry): ContestParticipant {
  const { contest, status, person, account } = entry;
  const place = fieldOf(person.world, contest).indexOf(entry) + 1;
  const winnerInfo: ContestWinnerInfo = {
    approved: true,
    amountToReward: amountFor(contest, place),
    prize: prizeFor(contest, place),
    prizeStatus: 'rewarded',
    certificateFileId: entry.id,
  };
  return {
    status,
    place,
    metaAccount: accountBlock(account),
    isWinner: hasWon(contest, place),
    winnerInfo: hasWon(contest, place) ? winnerInfo : null,
    ...(status === 'disqualified' && {
      disqualifiedAt: morningIn(contest.startsIn + 2),
      disqualificationReasons: ['Maximum drawdown exceeded', 'Withdrawal during the contest'].map(english),
    }),
  };
}

export function userContestOf(entry: Entry): UserContest {
  const { contest, account } = entry;
  const {
    displayName,
    startDate,
    endDate,
    currencies,
    participantsCount,
    orderInGroup,
    contestInGroupCount,
    groupDisplayName,
  } = publicContest(entry.person.world, contest);
  const participant = participantOf(entry);
  return {
    ...{ displayName, startDate, endDate, currencies, participantsCount, participant },
    ...(orderInGroup && {
      groupId: SERIES.id,
      groupName: SERIES.name,
      orderInGroup,
      contestInGroupCount,
      groupDisplayName,
    }),
    contestId: contest.id,
    contestName: contest.name,
    contestStatus: contest.status,
    participantId: entry.id,
    participantDisplayStatus: entry.status,
    login: String(account.login),
    type: account.type,
    place: participant.place,
    result: resultAt(contest, participant.place),
    maxReward: prizeFor(contest, 1),
    info: entry.info,
    allowEditParticipantInfo: !isOver(contest),
  };
}

export function seriesFor(person: Person): ContestGroupBreakdown {
  const contests = plannedOf(person.world).filter(({ orderInGroup }) => orderInGroup);
  const latest = entriesBy(person).find(({ contest }) => contest.orderInGroup);
  return {
    displayName: english(SERIES.name),
    totalContestsInGroup: SERIES.length,
    rewardType: 'fixedAmount',
    rewardValue: SERIES.bonus,
    ranking: {
      totalRankingApplicable: true,
      place: latest && participantOf(latest).place,
      totalParticipants: Math.max(...contests.map((contest) => fieldOf(person.world, contest).length)),
    },
    contests: contests.map((contest) => {
      const { id, status, startDate, endDate, orderInGroup } = publicContest(person.world, contest);
      return {
        id,
        status,
        startDate,
        endDate,
        name: contest.name,
        orderInGroup: orderInGroup ?? 0,
        participantStatus: entriesBy(person, contest)[0]?.status,
      };
    }),
  };
}

export function judge(account: MetaAccount, contest: Planned): ContestAccount {
  const { minBalance, entryFee } = conditionsOf(contest);
  const needed = (minBalance ?? 0) + (entryFee ?? 0);
  const obstacle = (): [ContestValidationEnumOptions, string] | undefined => {
    if (account.contest?.id === contest.id)
      return ['participatingInThisContest', 'Takes part in this contest'];
    if (account.contest) return ['participatingInAnotherContest', 'Takes part in another contest'];
    if (account.balanceInUsd >= needed) return undefined;
    return [
      entryFee ? 'balanceBelowRequiredMinimumWithEntryFee' : 'balanceBelowRequiredMinimum',
      `Needs a balance of $${needed}`,
    ];
  };
  const [reason, text] = obstacle() ?? [];
  return {
    ...accountBlock(account),
    balance: account.balance,
    currency: account.currency,
    validationResult: reason ? [reason] : [],
    localizableValidationResult: text ? [english(text)] : [],
  };
}
