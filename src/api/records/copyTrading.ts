import type { PagedResult } from '@/core/http/types';
import type {
  Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions,
  DbApplicationStatusEnumOptions,
  DbApplicationTypeEnumOptions,
  DbCtCommissionTypeEnumOptions,
  DbCtInvestorWithdrawalPolicyEnumOptions,
  DbCtManagerAccessEnumOptions,
  DbCtManagerAreaEnumOptions,
  DbCtManagerStatusEnumOptions,
  DbCtSubscriptionPeriodEnumOptions,
  DynamicOrderDirectionEnumOptions,
  MuPositionTypeEnumOptions,
  TimeFrameEnumOptions,
  VuCtManagerInvestorTypeEnumOptions,
} from '../enums';
import type { MFileRef, UtcTime } from './shared';

/**
 * The fees of a strategy, in US dollars and per cent. A fee that is switched off is 0 and has the type or period
 * "none".
 */
export interface CtStrategyFees {
  minInvestment: number;
  /** Shown as "Days" beside the strategy. Only the records of the rating have it. */
  days?: number;
  performanceFee: { percentage: number; partnerShareInPercentage: number };
  subscriptionFee: {
    amountInUsd: number;
    partnerShareInPercentage: number;
    period: DbCtSubscriptionPeriodEnumOptions;
  };
  /** A percentage of the deposit or a fixed amount, depending on `type`. */
  entryFee: { type: DbCtCommissionTypeEnumOptions; amount: number; partnerShareInPercentage: number };
}

/** A strategy that the user can follow. */
export interface CtStrategy {
  id: number;
  name: string;
  access: DbCtManagerAccessEnumOptions;
  /** A hint that is shown below the password field of a protected strategy. */
  passwordDescription?: string;
  numberOfActiveInvestors: number;
  /** In per cent. */
  cumulativeGrowth: number;
  /** As a fraction of 1. */
  drawDown: number;
  /** In US dollars. */
  moneyInTrust: number;
  withdrawalPolicy: DbCtInvestorWithdrawalPolicyEnumOptions;
  /** The risk multipliers that the user can select. */
  coefficients: number[];
  yieldChart?: CtYieldPoint[];
  params: CtStrategyFees;
}

export interface CtStrategyDetails extends CtStrategy {
  canOpenAccount: boolean;
  /** `false` if the limit of connections has been reached. */
  canConnect: boolean;
  metaServerEnabled: boolean;
}

export interface CtYieldPoint {
  x: UtcTime;
  y: number;
}

export interface CtRatingFilter {
  /** An empty name matches all strategies. */
  conditions: { name: string };
  orderBy: 'cache.numberOfActiveInvestors' | 'cache.rating' | 'calc.minInvestment';
  direction: DynamicOrderDirectionEnumOptions;
}

export interface CtYieldChartRequest {
  /** The id of the strategy. */
  id: number;
  timeFrame: TimeFrameEnumOptions;
  cumulative: boolean;
  from: UtcTime;
  to?: UtcTime;
}

/** The user's investment in a strategy. */
export interface CtInvestor {
  id: number;
  managerId: number;
  /** The name of the strategy. */
  manager: string;
  login: number;
  attachedAt: UtcTime;
  /** Only set for past investments. */
  detachedAt?: UtcTime;
  pending: boolean;
  /** The risk multiplier that the user has selected. */
  params: { coefficient: number };
  calc: CtStrategyFees;
  equityInUsd: number;
  balanceInUsd: number;
  netDepositInUsd: number;
  profitInUsd: number;
  profitWithoutCommissionInUsd: number;
  paidFeeInUsd: number;
  withdrawalPolicy: DbCtInvestorWithdrawalPolicyEnumOptions;
  metaServerEnabled: boolean;
  showOpenTrades: boolean;
}

/** A closed deal, with the profit in US dollars. */
export interface CtDeal {
  id: number;
  params: {
    symbol: string;
    direction: Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions;
    /** In lots. */
    volume: number;
    openTime: UtcTime;
    openPrice: number;
    closeTime: UtcTime;
    closePrice: number;
    profit: number;
  };
}

/** An open trade, with the profit in US dollars. */
export interface CtPosition {
  id: number;
  symbol: string;
  type: MuPositionTypeEnumOptions;
  /** In lots. */
  size: number;
  price: number;
  profit: number;
  openTime: UtcTime;
}

export type CtPositionsPage = PagedResult<CtPosition> & { summary: { profitSum: number } };

/** A strategy that the user manages. */
export interface CtManagerStrategy {
  id: number;
  name: string;
  login: number;
  status: DbCtManagerStatusEnumOptions;
  access: DbCtManagerAccessEnumOptions;
  passwordDescription?: string;
  createdAt: UtcTime;
  /** Only set for past strategies. */
  deletedAt?: UtcTime;
  withdrawalPolicy: DbCtInvestorWithdrawalPolicyEnumOptions;
  coefficients: number[];
  showOpenTradesForInvestors: boolean;
  metaServerEnabled: boolean;
  investorMetaServersEnabled: boolean;
  numberOfActiveInvestors: number;
  /**
   * In US dollars, like both commissions. The manager receives `totalReceivedCommission` less
   * `totalAgentCommissionInUsd`.
   */
  balanceOfActiveInvestors: number;
  totalReceivedCommission: number;
  totalAgentCommissionInUsd: number;
  calc: CtStrategyFees;
}

export interface CtManagerStrategyDetails extends CtManagerStrategy {
  ctInvestors: CtStrategyInvestorRow[];
}

export interface CtStrategyInvestorRow {
  login: number;
  balanceInUsd: number;
  days: number;
  realizedProfitInUsd: number;
  commissionInUsd: number;
  agentCommissionInUsd: number;
  agent?: string;
}

interface CtFeeIncome {
  commissionInUsd: number;
  agentCommissionInUsd: number;
}

/** An investor in the view of the strategy's manager. */
export interface CtManagerInvestor {
  id: number;
  email: string;
  login: number;
  attachedAt: UtcTime;
  metaServerEnabled: boolean;
  profitWithoutCommissionInUsd: number;
  paidFeeInUsd: number;
  agentFeeInUsd: number;
  performanceFee: CtFeeIncome;
  subscriptionFee: CtFeeIncome;
  entryFee: CtFeeIncome;
}

export type CtManagerInvestorsPage = PagedResult<CtManagerInvestor> & {
  summary: Record<'performanceFee' | 'subscriptionFee' | 'entryFee', { commissionInUsd: number }>;
};

export interface CtManagerInvestorFilter {
  managerId: number;
  type: VuCtManagerInvestorTypeEnumOptions;
  hideEmptyFee: boolean;
  login?: number;
  /** The period in which the investors joined. */
  attachedFromAt?: UtcTime;
  attachedToAt?: UtcTime;
  /** The period in which the fees were paid. */
  feeFromAt?: UtcTime;
  feeToAt?: UtcTime;
}

export interface CtPasswordSettings {
  password: string;
  /** How many investors can use the password. */
  maxNumberOfUsages: number;
}

export interface CtStrategyPassword extends CtPasswordSettings {
  id: number;
}

export interface CtAccessUpdate {
  access: DbCtManagerAccessEnumOptions;
  passwordDescription: string;
}

/** A request to turn a trading account into a strategy. */
export interface CtCreateStrategyRequest {
  /** The id of the trading account. */
  id: number;
  name: string;
  description?: string;
  logo: MFileRef;
  access: DbCtManagerAccessEnumOptions;
  password?: CtPasswordSettings;
  passwordDescription?: string;
  withdrawalPolicy: DbCtInvestorWithdrawalPolicyEnumOptions;
  area: DbCtManagerAreaEnumOptions;
  coefficients: number[];
  allowClosingOfOpenTrades: boolean;
  showOpenTradesForInvestors: boolean;
  /** The time of the request. The visible trade history starts at `calc.startedAt`. */
  startedAt: UtcTime;
  calc: Omit<CtStrategyFees, 'days'> & { startedAt: UtcTime };
}

export interface ApplicationQuery {
  ctManagerId: number;
  type: DbApplicationTypeEnumOptions;
}

/** The broker's review of a change to a strategy. */
export interface ApplicationRecord {
  status: DbApplicationStatusEnumOptions;
}
