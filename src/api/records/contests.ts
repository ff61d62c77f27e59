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

/** Where a contest stands in its series; all absent outside of one. */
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
  /** Joining opens a new demo account; none is chosen. */
  isDemo: boolean;
  /** The first is the currency of the contest's amounts; US dollars when there is none. */
  currencies: { currencyName: string }[];
  startDate: UtcTime;
  endDate: UtcTime;
  registrationStartDate: UtcTime;
  registrationEndDate: UtcTime;
  duration: number;
  unit: ContestPeriodOptions;
  /** With it, people may still join when registration is over. */
  extendedJoinAvailableTo?: UtcTime | null;
  participantsCount: number;
  participantsCountJoined: number;
  approveWinnersDate?: UtcTime | null;
  /** An address for each language. */
  termsAndConditionsUrl?: LocalizableText | null;
  conditions: ContestConditions;
  /** In lists only. */
  participant?: ContestParticipant | null;
}

export interface ContestLists {
  active: Contest[];
  past: Contest[];
}

/** A bound that is 0 or absent does not apply. */
export interface ContestConditions {
  entryFee?: number | null;
  winningConditions: ContestWinningConditionsOptions;
  winningSeats: number;
  /** To qualify: a percentage where growth wins, otherwise money. */
  minValue?: number | null;
  isKycRequired: boolean;
  /** Who has left or was disqualified may join again. */
  allowMultipleJoin: boolean;
  /** How often one person may join. */
  connectionsLimit?: number | null;
  minParticipants?: number | null;
  maxParticipants?: number | null;
  minTradingDays?: number | null;
  /** In lots. */
  minClosedTrades?: number | null;
  minNumberOfTrades?: number | null;
  /** In percent. */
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

/** A pool that grows with the participants' trading, in US dollars. */
export interface ContestPrizePoolSettings {
  startPrizePoolAmount: number;
  maxPrizePoolAmount: number;
  currentPrizePoolAmount: number;
  /** The lots by which a participant adds one increment; the service spells it so. */
  lotsAmontToIncrementPrizePool: number;
  prizePoolIncrementAmount: number;
  currentTotalLots?: number | null;
  milestones: PrizePoolMilestone[];
}

export interface PrizePoolMilestone {
  id: number;
  milestoneLots: number;
  milestoneBonus: number;
  /** The increment from this milestone on. */
  nextIncrementAmount?: number | null;
}

export interface ContestSingleRequest {
  /** The account whose participation is wanted, where a person has had several. */
  login?: string;
}

export interface ContestSingleResult {
  contest: Contest;
  /** Stays when the person has left or was disqualified. */
  participant?: ContestParticipant | null;
  participantCountExceeded: boolean;
  userConnectionsCount?: number | null;
  /** Names of the account types that may join. */
  accountTypes?: string[] | null;
  groupBreakdown?: ContestGroupBreakdown | null;
  result?: string | number | null;
}

export interface ContestMetaAccount {
  /** Its id in the main backend. */
  id: number;
  login: string;
  name?: string | null;
  type: { name: string };
}

/** One of the person's accounts, as the service judges it for one contest. */
export interface ContestAccount extends ContestMetaAccount {
  balance: number;
  currency: string;
  /** Why it cannot join; empty when it can. */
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

/** How a participant appears. Others see it only once it is approved. */
export interface ContestParticipantInfo {
  nickname?: string | null;
  /** The avatar; a new picture has a new id. */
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
  /** Describes a prize that has no name, mostly with an amount. */
  prizeByType?: string | null;
}

export interface ContestLeadersFilter {
  contestId: number;
  direction: DynamicOrderDirectionEnumOptions;
}

export interface ContestLeader {
  participantId: number;
  place: number;
  /** The change of place, with its sign. */
  rank: number;
  isPositive: boolean;
  result: string | number;
  displayName: string;
  countryLogoId?: number | null;
  info?: ContestParticipantInfo | null;
  winnerInfo?: Pick<ContestWinnerInfo, 'approved'> | null;
}

/** A series: qualifying in one of its contests unlocks the next. */
export interface ContestGroupBreakdown {
  displayName: LocalizableText;
  totalContestsInGroup: number;
  rewardType: ContestGroupRewardTypeOptions;
  /** US dollars where the reward is a fixed amount, otherwise a multiplier. */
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

/** One participation of the person: a contest with one account. */
export interface UserContest extends PlaceInSeries {
  contestId: number;
  contestName: string;
  displayName: LocalizableText;
  contestStatus: ContestStatusOptions;
  participantId: number;
  participantDisplayStatus: ContestParticipantStatusOptions;
  login: string;
  /** Name of the account's type. */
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

/** A participation that has won. */
export interface UserContestReward extends UserContest {
  winnerInfo: ContestWinnerInfo;
  groupReward?: ContestGroupReward | null;
}

export interface ApplyContestPromoCodeResult {
  applyResult: ApplyContestPromoCodeResultOptions;
}
