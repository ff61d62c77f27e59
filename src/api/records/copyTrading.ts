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

/** What a strategy costs its investors, in US dollars and per cent. A fee switched off is zero of kind "none". */
export interface CtStrategyFees {
  minInvestment: number;
  days?: number;
  performanceFee: { percentage: number; partnerShareInPercentage: number };
  subscriptionFee: {
    amountInUsd: number;
    partnerShareInPercentage: number;
    period: DbCtSubscriptionPeriodEnumOptions;
  };
  /** Per cent of the deposit or a sum, by `type`. */
  entryFee: { type: DbCtCommissionTypeEnumOptions; amount: number; partnerShareInPercentage: number };
}

/** A strategy that the user may follow. */
export interface CtStrategy {
  id: number;
  name: string;
  access: DbCtManagerAccessEnumOptions;
  /** Shown under the password field of a protected strategy. */
  passwordDescription?: string;
  numberOfActiveInvestors: number;
  /** In per cent. */
  cumulativeGrowth: number;
  /** A fraction of 1. */
  drawDown: number;
  /** In US dollars. */
  moneyInTrust: number;
  withdrawalPolicy: DbCtInvestorWithdrawalPolicyEnumOptions;
  /** The risk multipliers offered. */
  coefficients: number[];
  yieldChart?: CtYieldPoint[];
  params: CtStrategyFees;
}

export interface CtStrategyDetails extends CtStrategy {
  canOpenAccount: boolean;
  /** False once the limit of investors is reached. */
  canConnect: boolean;
  metaServerEnabled: boolean;
}

export interface CtYieldPoint {
  x: UtcTime;
  y: number;
}

export interface CtRatingFilter {
  /** An empty name finds all. */
  conditions: { name: string };
  orderBy: 'cache.numberOfActiveInvestors' | 'cache.rating' | 'calc.minInvestment';
  direction: DynamicOrderDirectionEnumOptions;
}

export interface CtYieldChartRequest {
  /** The strategy. */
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
  /** The strategy's name. */
  manager: string;
  login: number;
  attachedAt: UtcTime;
  /** Set on a past investment. */
  detachedAt?: UtcTime;
  pending: boolean;
  /** The chosen risk multiplier. */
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

/** A closed deal; the profit is in US dollars. */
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

/** An open trade; the profit is in US dollars. */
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

/** A strategy that the user runs. */
export interface CtManagerStrategy {
  id: number;
  name: string;
  login: number;
  status: DbCtManagerStatusEnumOptions;
  access: DbCtManagerAccessEnumOptions;
  passwordDescription?: string;
  createdAt: UtcTime;
  /** Set on a past strategy. */
  deletedAt?: UtcTime;
  withdrawalPolicy: DbCtInvestorWithdrawalPolicyEnumOptions;
  coefficients: number[];
  showOpenTradesForInvestors: boolean;
  metaServerEnabled: boolean;
  investorMetaServersEnabled: boolean;
  numberOfActiveInvestors: number;
  /** In US dollars, as both commissions; the manager keeps the first less the second. */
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

/** An investor as the strategy's manager sees one. */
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
  /** When the investors joined. */
  attachedFromAt?: UtcTime;
  attachedToAt?: UtcTime;
  /** When the fees were paid. */
  feeFromAt?: UtcTime;
  feeToAt?: UtcTime;
}

export interface CtPasswordSettings {
  password: string;
  /** How many investors may use it. */
  maxNumberOfUsages: number;
}

export interface CtStrategyPassword extends CtPasswordSettings {
  id: number;
}

export interface CtAccessUpdate {
  access: DbCtManagerAccessEnumOptions;
  passwordDescription: string;
}

/** Turns a trading account into a strategy. */
export interface CtCreateStrategyRequest {
  /** The trading account. */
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
  /** The moment of the request; `calc.startedAt` is where the shown trade history begins. */
  startedAt: UtcTime;
  calc: Omit<CtStrategyFees, 'days'> & { startedAt: UtcTime };
}

export interface ApplicationQuery {
  ctManagerId: number;
  type: DbApplicationTypeEnumOptions;
}

/** A change to a strategy that the broker reviews. */
export interface ApplicationRecord {
  status: DbApplicationStatusEnumOptions;
}
