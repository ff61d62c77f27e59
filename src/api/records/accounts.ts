import type {
  BonusProgramToUserStatusOptions,
  BonusProgramTypeEnumOptions,
  Crm_Model_Domain_Meta_DbMetaDealReasonEnumOptions,
  Crm_Model_Domain_Meta_DbMetaDealTypeEnumOptions,
  Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions,
  DbBonusOperationResultEnumOptions,
  DbBonusOperationStatusEnumOptions,
  DbMetaTypeEnumOptions,
} from '../enums';
import type { LocalizableText, UtcTime } from './shared';

/** The money of a trading account, in the currency of the account and in US dollars. */
interface LiveFigures {
  balance: number;
  balanceInUsd: number;
  /** The profit of the open trades. */
  profit: number;
  profitInUsd: number;
  margin: number;
  marginInUsd: number;
  credit: number;
  creditInUsd: number;
  availableForWithdrawal: number;
  availableForWithdrawalInUsd: number;
}

/** The connection of an account to the copy-trading strategy that it follows. */
interface AccountInvestor {
  id: number;
  /** The name of the strategy. */
  ctManager: string;
  attachedAt: UtcTime;
  /** Set once the account has left the strategy. */
  detachedAt?: UtcTime;
  showOpenTrades: boolean;
  managerMetaServerEnabled: boolean;
}

export interface MetaAccount extends LiveFigures {
  id: number;
  login: number;
  name: string;
  /** The name of the account type. "Investor" is the type of accounts that follow a strategy. */
  type: string;
  typeId: number;
  platform: DbMetaTypeEnumOptions;
  /** The name of the trade server. */
  server: string;
  /** "USC" is an account in cents. */
  currency: string;
  leverage: number;
  equity: number;
  equityInUsd: number;
  isDemo: boolean;
  isBonus: boolean;
  isInvestor: boolean;
  /** `false` while the trade server is in maintenance. */
  metaServerEnabled: boolean;
  canTransferFrom: boolean;
  canTransferTo: boolean;
  isDepositAllowed: boolean;
  isWithdrawalAllowed: boolean;
  minDeposit: number;
  investor?: AccountInvestor;
  /** Only set on the account of a money manager. Tells whether the trade servers of all investors are available. */
  manager?: { investorMetaServersEnabled: boolean };
  bonuses?: MetaAccountBonus[];
  contest?: MetaAccountContest;
  /** If `partnerEmail` and `userEmail` are equal, the account earns rebates on its own trades. */
  partnerEmail?: string;
  userEmail?: string;
}

/**
 * A bonus of an account, with amounts in the currency of the account. The current bonus is the first one that is not
 * archived.
 */
export interface MetaAccountBonus {
  type: BonusProgramTypeEnumOptions;
  /** The name of the programme. */
  bonusProgram: string;
  bonusProgramToUserStatus: BonusProgramToUserStatusOptions;
  bonusOperationId: number;
  bonusOperationStatus: DbBonusOperationStatusEnumOptions;
  bonusOperationResult: DbBonusOperationResultEnumOptions;
  credit: number;
  availableAmountForTransfer: number;
  minProfitForReturn: number;
  canTransferCreditToBalance: boolean;
  activatedAt?: UtcTime;
  expiresAt?: UtcTime;
  tradedLots: number;
  lotsToTrade: number;
  /** How many seconds a trade must stay open to count towards the lots. */
  workOffTimeLimit: number;
  /**
   * The leverage that applies while the bonus is credited. Missing or 0 if the bonus does not change the leverage.
   */
  leverage?: number;
}

export interface MetaAccountContest {
  id: number;
  contestName: string;
  displayName: LocalizableText;
  startDate: UtcTime;
  /** The account cannot trade before the contest starts. */
  disabledBeforeRunningContest: boolean;
  /** A deposit removes the account from the contest. `withdrawalForbidden` is the same for withdrawals. */
  depositForbidden: boolean;
  withdrawalForbidden: boolean;
}

/** The current figures of an account that follows a strategy. They replace the figures of its `MetaAccount`. */
export interface InvestorMetaAccountInfo extends LiveFigures {
  id: number;
  metaServerEnabled: boolean;
  investor?: AccountInvestor;
}

export interface MetaAccountType {
  id: number;
  type: string;
  displayName: string;
  platform: DbMetaTypeEnumOptions;
  isDemo: boolean;
  isCtInvestor: boolean;
  isBonus: boolean;
  /** Account types are sorted by their priority, the lowest first. */
  priority: number;
  /** The first currency is the default. `minFirstDeposit` is an amount in that currency. */
  currencies: { currency: string; minFirstDeposit: number }[];
  attributes: {
    spreadFrom: number;
    leverageTo: number;
    shortDescription?: LocalizableText;
    fullDescription?: LocalizableText;
  };
  leverages: number[];
  canOpenAccount: boolean;
  metaServerEnabled: boolean;
  /** The user's accounts of this type. `isRemoved` is set if the trading platform has deleted the account. */
  accounts: { id: number; isRemoved: boolean }[];
}

export interface MetaInfo {
  accountTypes: MetaAccountType[];
}

export interface NewMetaAccount {
  typeId: number;
  /** The initial balance of a demo account, in whole units. 0 for a real account. */
  amount: number;
  name: string;
  masterPassword: string;
  investorPassword?: string;
  currency: string;
  partnerCode?: string;
}

export interface MetaDealFilter {
  accountId: number;
  from: UtcTime;
  to: UtcTime;
}

/** A closed deal of a trading account. */
export interface MetaAccountDeal {
  id: number;
  params: {
    type: Crm_Model_Domain_Meta_DbMetaDealTypeEnumOptions;
    symbol: string;
    direction: Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions;
    /** In lots. */
    volume: number;
    openTime: UtcTime;
    closeTime: UtcTime;
    /** In the account's currency. */
    totalProfit: number;
    reasonEnum: Crm_Model_Domain_Meta_DbMetaDealReasonEnumOptions;
    comment: string;
  };
}
