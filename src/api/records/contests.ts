import type {
  ApplyContestPromoCodeResultOptions,
  ContestGroupRewardDtoStatusOptions,
  ContestGroupRewardTypeOptions,
  ContestParticipantStatusOptions,
  ContestPeriodOptions,
  ContestPersonalDataStatusOptions,
  ContestPrizeStatusOptions,
  ContestStatusOptions,
  ContestValidationEnumOptions,
  ContestWinningConditionsOptions,
  DynamicOrderDirectionEnumOptions,
} from '../enums';
import type { LocalizableText, MFileRef, UtcTime } from './shared';

/** The position of a contest in its series. All fields are missing if the contest belongs to no series. */
export interface PlaceInSeries {
  orderInGroup?: number | null;
  contestInGroupCount?: number | null;
  groupDisplayName?: LocalizableText | null;
}

export interface Contest extends PlaceInSeries {
  id: number;
  displayName: LocalizableText;
  description: LocalizableText;
  status: ContestStatusOptions;
  /** In a demo contest, joining opens a new demo account, so the user does not select one. */
  isDemo: boolean;
  /** The first currency applies to all amounts of the contest. Without a currency the amounts are in US dollars. */
  currencies: { currencyName: string }[];
  startDate: UtcTime;
  endDate: UtcTime;
  registrationStartDate: UtcTime;
  registrationEndDate: UtcTime;
  duration: number;
  unit: ContestPeriodOptions;
  /** If set, users can still join after the registration has ended, while the contest is running. */
  extendedJoinAvailableTo?: UtcTime | null;
  participantsCount: number;
  participantsCountJoined: number;
  approveWinnersDate?: UtcTime | null;
  /** One URL for each language. */
  termsAndConditionsUrl?: LocalizableText | null;
  conditions: ContestConditions;
  /** Only set in lists. */
  participant?: ContestParticipant | null;
}

export interface ContestLists {
  active: Contest[];
  past: Contest[];
}

/** The rules of a contest. A limit that is 0 or missing does not apply. */
export interface ContestConditions {
  entryFee?: number | null;
  winningConditions: ContestWinningConditionsOptions;
  winningSeats: number;
  /** The minimum result for a prize. A percentage if `winningConditions` is "growth", otherwise an amount. */
  minValue?: number | null;
  isKycRequired: boolean;
  /** Users who have left or have been disqualified can join again. */
  allowMultipleJoin: boolean;
  /** How often one user can join. */
  connectionsLimit?: number | null;
  minParticipants?: number | null;
  maxParticipants?: number | null;
  minTradingDays?: number | null;
  /** In lots. */
  minClosedTrades?: number | null;
  minNumberOfTrades?: number | null;
  /** In per cent. */
  maxAllowedDrawDown?: number | null;
  minBalance?: number | null;
  maxBalance?: number | null;
  instruments?: string | null;
  openTradesAllowed: boolean;
  creditAllowed: boolean;
  withdrawalForbidden: boolean;
  depositForbidden: boolean;
  prizePoolSettings?: ContestPrizePoolSettings | null;
}

/** A prize pool that grows with the trading of the participants. All amounts are in US dollars. */
export interface ContestPrizePoolSettings {
  startPrizePoolAmount: number;
  maxPrizePoolAmount: number;
  currentPrizePoolAmount: number;
  /**
   * How many lots a participant must trade to add one increment to the pool. The misspelling comes from the service.
   */
  lotsAmontToIncrementPrizePool: number;
  prizePoolIncrementAmount: number;
  currentTotalLots?: number | null;
  milestones: PrizePoolMilestone[];
}

export interface PrizePoolMilestone {
  id: number;
  milestoneLots: number;
  milestoneBonus: number;
  /** The increment after this milestone has been reached. */
  nextIncrementAmount?: number | null;
}

export interface ContestSingleRequest {
  /** Selects the account, if the user has taken part with several. */
  login?: string;
}

export interface ContestSingleResult {
  contest: Contest;
  /** Also set if the user has left or has been disqualified. */
  participant?: ContestParticipant | null;
  participantCountExceeded: boolean;
  userConnectionsCount?: number | null;
  /** The names of the account types that can join. */
  accountTypes?: string[] | null;
  groupBreakdown?: ContestGroupBreakdown | null;
  result?: string | number | null;
}

export interface ContestMetaAccount {
  /** The id of the account in the main backend. */
  id: number;
  login: string;
  name?: string | null;
  type: { name: string };
}

/** An account of the user, with the result of the service's check whether it can join a contest. */
export interface ContestAccount extends ContestMetaAccount {
  balance: number;
  currency: string;
  /** The reasons why the account cannot join. Empty if it can. */
  validationResult: ContestValidationEnumOptions[];
  localizableValidationResult: LocalizableText[];
}

export interface ContestParticipant {
  status: ContestParticipantStatusOptions;
  metaAccount?: ContestMetaAccount | null;
  place: number;
  disqualifiedAt?: UtcTime | null;
  disqualificationReasons?: LocalizableText[] | null;
  isWinner: boolean;
  winnerInfo?: ContestWinnerInfo | null;
}

/** The nickname and the avatar of a participant. Other users see them only after they have been approved. */
export interface ContestParticipantInfo {
  nickname?: string | null;
  /** The id of the avatar. A new picture gets a new id. */
  fileId?: number | null;
  personalDataStatus?: ContestPersonalDataStatusOptions | null;
}

export interface ParticipantInfoUpdate {
  nickname: string;
  image?: Omit<MFileRef, 'type'>;
}

export interface ContestWinnerInfo {
  approved: boolean;
  amountToReward?: number | null;
  prize: ContestPrize;
  prizeStatus: ContestPrizeStatusOptions;
  certificateFileId?: number | null;
}

export interface ContestPrize {
  winningPlace: number;
  displayName?: LocalizableText | null;
  /** Describes a prize without a name, usually by its amount. */
  prizeByType?: string | null;
}

export interface ContestLeadersFilter {
  contestId: number;
  direction: DynamicOrderDirectionEnumOptions;
}

export interface ContestLeader {
  participantId: number;
  place: number;
  /** How many places the participant has moved. Positive if they have moved up. */
  rank: number;
  isPositive: boolean;
  result: string | number;
  displayName: string;
  countryLogoId?: number | null;
  info?: ContestParticipantInfo | null;
  winnerInfo?: Pick<ContestWinnerInfo, 'approved'> | null;
}

/** A series of contests. A user who qualifies in one contest can join the next one. */
export interface ContestGroupBreakdown {
  displayName: LocalizableText;
  totalContestsInGroup: number;
  rewardType: ContestGroupRewardTypeOptions;
  /** An amount in US dollars if the reward is fixed, otherwise a multiplier. */
  rewardValue?: number | null;
  ranking: { totalRankingApplicable: boolean; place?: number | null; totalParticipants: number };
  contests: ContestInGroup[];
}

export interface ContestInGroup {
  id: number;
  name: string;
  status: ContestStatusOptions;
  startDate: UtcTime;
  endDate: UtcTime;
  orderInGroup: number;
  participantStatus?: ContestParticipantStatusOptions | null;
}

export interface ContestGroupReward {
  status: ContestGroupRewardDtoStatusOptions;
  amountInUsd?: number | null;
}

export interface UserContestsFilter {
  direction: DynamicOrderDirectionEnumOptions;
  contestId?: number;
}

/** One participation of the user in a contest, with one account. */
export interface UserContest extends PlaceInSeries {
  contestId: number;
  contestName: string;
  displayName: LocalizableText;
  contestStatus: ContestStatusOptions;
  participantId: number;
  participantDisplayStatus: ContestParticipantStatusOptions;
  login: string;
  /** The name of the account type. */
  type: string;
  place: number;
  participantsCount: number;
  result?: string | number | null;
  maxReward?: ContestPrize | null;
  startDate: UtcTime;
  endDate: UtcTime;
  currencies: Contest['currencies'];
  groupId?: number | null;
  groupName?: string | null;
  info?: ContestParticipantInfo | null;
  allowEditParticipantInfo: boolean;
  participant?: ContestParticipant | null;
}

/** A participation that has won a prize. */
export interface UserContestReward extends UserContest {
  winnerInfo: ContestWinnerInfo;
  groupReward?: ContestGroupReward | null;
}

export interface ApplyContestPromoCodeResult {
  applyResult: ApplyContestPromoCodeResultOptions;
}
