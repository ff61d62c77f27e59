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

/** A trading account's money, in its own currency and in US dollars. */
interface LiveFigures {
  balance: number;
  balanceInUsd: number;
  /** Of the open trades. */
  profit: number;
  profitInUsd: number;
  margin: number;
  marginInUsd: number;
  credit: number;
  creditInUsd: number;
  availableForWithdrawal: number;
  availableForWithdrawalInUsd: number;
}

/** What links an account to the copy-trading strategy that it follows. */
interface AccountInvestor {
  id: number;
  /** The strategy's name. */
  ctManager: string;
  attachedAt: UtcTime;
  /** Set once the account has left the strategy. */
  detachedAt?: UtcTime;
  showOpenTrades: boolean;
  managerMetaServerEnabled: boolean;
}

/** A trading account. */
export interface MetaAccount extends LiveFigures {
  id: number;
  login: number;
  name: string;
  /** Name of the account type; "Investor" marks an account that follows a strategy. */
  type: string;
  typeId: number;
  platform: DbMetaTypeEnumOptions;
  /** Name of the trade server. */
  server: string;
  /** "USC" is an account in cents. */
  currency: string;
  leverage: number;
  equity: number;
  equityInUsd: number;
  isDemo: boolean;
  isBonus: boolean;
  isInvestor: boolean;
  /** False while the trade server is in maintenance. */
  metaServerEnabled: boolean;
  canTransferFrom: boolean;
  canTransferTo: boolean;
  isDepositAllowed: boolean;
  isWithdrawalAllowed: boolean;
  minDeposit: number;
  investor?: AccountInvestor;
  /** On a money manager's account: whether the trade servers of its investors are up. */
  manager?: { investorMetaServersEnabled: boolean };
  bonuses?: MetaAccountBonus[];
  contest?: MetaAccountContest;
  /** The same address in both marks an account that earns rebates on its own trades. */
  partnerEmail?: string;
  userEmail?: string;
}

/** The current bonus of an account is the first that is not archived. Money is in the account's currency. */
export interface MetaAccountBonus {
  type: BonusProgramTypeEnumOptions;
  /** The programme's name. */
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
  /** Seconds that a trade must stay open to count towards the lots. */
  workOffTimeLimit: number;
  /** The leverage that the bonus imposes while it is credited; absent or 0 for none. */
  leverage?: number;
}

export interface MetaAccountContest {
  id: number;
  contestName: string;
  displayName: LocalizableText;
  startDate: UtcTime;
  /** The app offers no trading before the start. */
  disabledBeforeRunningContest: boolean;
  /** Moving money in, or out, takes the account out of the contest. */
  depositForbidden: boolean;
  withdrawalForbidden: boolean;
}

/** Live figures of an account that follows a strategy; they replace those of its `MetaAccount`. */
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
  /** Types are listed by it, lowest first. */
  priority: number;
  /** The first is the default; `minFirstDeposit` is in that currency. */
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
  /** The user's accounts of the type; `isRemoved` when the trading platform has deleted one. */
  accounts: { id: number; isRemoved: boolean }[];
}

export interface MetaInfo {
  accountTypes: MetaAccountType[];
}

export interface NewMetaAccount {
  typeId: number;
  /** Starting balance of a demo account, in whole units; 0 for a real one. */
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
