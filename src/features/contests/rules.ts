import Decimal from 'decimal.js';
import type {
  Contest,
  ContestAccount,
  ContestParticipant,
  ContestPrizePoolSettings,
  ContestSingleResult,
  ContestStatusOptions,
  PrizePoolMilestone,
} from '@/api';
import { useRegulation } from '@/core/hooks';

/** Determines whether the user may join or leave the contest. Each constant builds on those above it. */
export function joinRules(
  { contest, participant, participantCountExceeded, userConnectionsCount }: ContestSingleResult,
  isKycPassed: boolean,
) {
  const { isKycRequired, allowMultipleJoin, connectionsLimit } = contest.conditions;
  const isOpen = contest.status === 'registrationOpen';
  const isUnderWay = contest.status === 'comingSoon' || contest.status === 'running';
  const hasJoined = participant?.status === 'joined';
  const hasLeft = participant?.status === 'left';
  const isDisqualified = participant?.status === 'disqualified';

  const isKycCompletionNeeded = !!isKycRequired && !isKycPassed;
  const mayJoinLate = !!contest.extendedJoinAvailableTo && isUnderWay;
  // Having left counts only during the registration. Late joining is open to users who have left.
  const isLeft = isOpen && hasLeft;
  const isOutForGood = isLeft && !allowMultipleJoin;
  const isJoinButtonVisible =
    (isOpen || mayJoinLate) && !hasJoined && (!isDisqualified || !!allowMultipleJoin);
  const isJoinButtonDisabled = !!participantCountExceeded || isKycCompletionNeeded || isOutForGood;
  const isLeaveButtonVisible = hasJoined && !participant.disqualifiedAt && (isOpen || isUnderWay);
  const showConnectionsLimit = !!allowMultipleJoin && !!connectionsLimit;
  const isLimitReached = !!connectionsLimit && (userConnectionsCount ?? 0) >= connectionsLimit;
  // The limit does not apply to disqualified users.
  const showConnectionsLimitMessage = hasLeft && isLimitReached;
  // A place in a full contest may become free, while the two other reasons are final.
  const showFullMessage =
    isJoinButtonVisible && !!participantCountExceeded && !isOutForGood && !showConnectionsLimitMessage;
  const isJoinAllowed = isJoinButtonVisible && !isJoinButtonDisabled && !showConnectionsLimitMessage;
  const isBlocked = !isJoinAllowed && (hasLeft || isDisqualified);

  return {
    isKycCompletionNeeded,
    isOutForGood,
    isJoinButtonVisible,
    isJoinButtonDisabled,
    isLeaveButtonVisible,
    showConnectionsLimit,
    showConnectionsLimitMessage,
    showFullMessage,
    isJoinAllowed,
    isBlocked,
  };
}

export const useContestButtonsValidation = (data: ContestSingleResult) =>
  joinRules(data, useRegulation().kycStatus === 'verified');

/** Returns what the row of an account offers. "reasons" means that the row shows why the account cannot join. */
export function offerFor(
  { id, validationResult, localizableValidationResult }: ContestAccount,
  { participant, participantCountExceeded }: ContestSingleResult,
  isJoinAllowed: boolean,
) {
  const takesPart = validationResult.length === 1 && validationResult[0] === 'participatingInThisContest';
  if (localizableValidationResult.length > 0 && !takesPart) {
    const lacksMoney =
      validationResult.includes('balanceBelowRequiredMinimum') ||
      validationResult.includes('balanceBelowRequiredMinimumWithEntryFee');
    return lacksMoney && !participant ? 'reasons and deposit' : 'reasons';
  }
  const mayJoin = !participant || (isJoinAllowed && participant.metaAccount?.id !== id);
  if (mayJoin && !participantCountExceeded) return 'join';
  return takesPart ? 'leave' : 'nothing';
}

/** There are no places before the contest starts. Users who have left or have been disqualified never have one. */
export const shouldShowAccountInfo = (
  status: ContestStatusOptions,
  participant?: Pick<ContestParticipant, 'status'> | null,
) =>
  status !== 'registrationOpen' && participant?.status !== 'disqualified' && participant?.status !== 'left';

export const isWinnerOf = (status: Contest['status'], participant?: ContestParticipant | null) =>
  status === 'finished' && !!participant?.isWinner;

export const isReached = ({ milestoneLots }: PrizePoolMilestone, pool: ContestPrizePoolSettings) =>
  (pool.currentTotalLots ?? 0) >= milestoneLots;

/**
 * Returns the next increase of the prize pool. The highest milestone that has been reached sets it, and of two equal
 * milestones the later one.
 */
export function getNextIncrement(pool: ContestPrizePoolSettings) {
  let furthest: PrizePoolMilestone | undefined;
  for (const milestone of pool.milestones ?? []) {
    if (isReached(milestone, pool) && milestone.milestoneLots >= (furthest?.milestoneLots ?? 0))
      furthest = milestone;
  }
  return furthest?.nextIncrementAmount ?? pool.prizePoolIncrementAmount;
}

/** Returns how far the prize pool has grown from its start amount to its maximum, from 0 to 1. */
export function filledShare(pool: ContestPrizePoolSettings) {
  const range = new Decimal(pool.maxPrizePoolAmount).minus(pool.startPrizePoolAmount);
  if (range.isZero()) return 0;
  return new Decimal(pool.currentPrizePoolAmount)
    .minus(pool.startPrizePoolAmount)
    .div(range)
    .clamp(0, 1)
    .toNumber();
}
