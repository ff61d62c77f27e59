/*
 * Declares the contest operations as a table of dotted names and derives a matching type map from
 * it. Each entry starts with `takes`, which lists argument names and, for some, a typed body;
 * `gives` may then add a result type and `but` extra options. The types below are computed from
 * that table, so an operation is added, renamed or removed there alone.
 */
import type { PagedResult } from '@/core/http/types';
import { body, type TypesOf, takes } from './operation';
import type {
  ApplyContestPromoCodeResult,
  ContestAccount,
  ContestLeader,
  ContestLeadersFilter,
  ContestLists,
  ContestPrize,
  ContestSingleRequest,
  ContestSingleResult,
  ParticipantInfoUpdate,
  UserContest,
  UserContestReward,
  UserContestsFilter,
} from './records/contests';

/**
 * Starts with a slash and ends without one, so anything appended must bring its own separator. The
 * operation names do not contain it.
 */
export const CONTEST_ROOT = '/contest';

/** All operations of the contest service, written like those of the main backend. */
export const contestOperations = {
  'user.contest.getSingle': takes('id', body<ContestSingleRequest>())
    .gives<ContestSingleResult>()
    .but({ changesWithMoney: true }),
  'user.contest.getRangeRewards': takes('skip', 'take', 'id').gives<PagedResult<ContestPrize>>(),
  'user.contest.getImage': takes('id'),
  'user.contest.getAll': takes().gives<ContestLists>(),
  'user.contest.getUserContestsRange': takes('skip', 'take', body<UserContestsFilter>())
    .gives<PagedResult<UserContest>>()
    .but({ changesWithMoney: true }),
  'user.contest.getUserRewardsRange': takes('skip', 'take', body<UserContestsFilter>()).gives<
    PagedResult<UserContestReward>
  >(),
  'user.contest.applyPromoCode': takes(
    'promoCode',
    'isMobileApplication',
  ).gives<ApplyContestPromoCodeResult>(),
  'user.contest.getMetaAccountsRange': takes('skip', 'take', 'contestId')
    .gives<PagedResult<ContestAccount>>()
    .but({ changesWithMoney: true }),

  'user.contest.participant.getLeaders': takes('skip', 'take', body<ContestLeadersFilter>())
    .gives<PagedResult<ContestLeader>>()
    .but({ changesWithMoney: true }),
  'user.contest.participant.getImage': takes('participantId'),
  'user.contest.participant.join': takes('contestId', 'metaAccountId').gives<
    unknown,
    { metaAccountId: number | undefined }
  >(),
  'user.contest.participant.leave': takes('contestId'),
  'user.contest.participant.updateInfo': takes('participantId', body<ParticipantInfoUpdate>()),
  'user.contest.participant.deleteImage': takes('participantId'),
  'user.contest.participant.downloadCertificate': takes('fileId'),
  'user.contest.participant.viewCertificate': takes('fileId'),

  'guest.contest.getSingle': takes('id'),
  'guest.contest.getImage': takes('id'),
  'guest.contest.participant.getLeaders': takes('skip', 'take', body()),
  'guest.contest.participant.getImage': takes('participantId'),
  'guest.contest.participant.getAllAttendedFromDate': takes('skip', 'take', body()),
};

/**
 * A union of the exact keys, possible because the table has no type annotation; annotating it as a
 * `Record<string, ...>` would widen this to `string`.
 */
type ContestOperationName = keyof typeof contestOperations;

export type ContestOperationTypes = {
  /**
   * Indexing by `Name` passes one entry at a time: 'user.contest.getAll' is resolved from its own
   * `gives<ContestLists>()` chain, not from a union of all entries.
   */
  [Name in ContestOperationName]: TypesOf<(typeof contestOperations)[Name]>;
};
