import type {
  DbLpOrderStateOptions,
  DbLpProductMediaTypeEnumOptions,
  DbLpRuleConditionConsiderEnumOptions,
  DbLpRuleConditionEnumOptions,
  DbLpRulePeriodicityEnumOptions,
  LpOperationTypeEnumOptions,
  LpProductBuyAvailabilityOptions,
  LpRuleProgressTypeEnumOptions,
  ProductSizeOptions,
} from '../enums';
import type { BonusProgram, BonusTier } from './bonuses';
import type { LocalizableText, UtcTime } from './shared';

/** An achievement; rewards and prices are in coins. */
export interface LpRule {
  ruleId: number;
  displayName: LocalizableText;
  description?: LocalizableText;
  helpText?: LocalizableText;
  toAchieve?: LocalizableText;
  periodicity: DbLpRulePeriodicityEnumOptions;
  rewardInPoints: number;
  amountToAchieve: number;
  remainingAmount: number;
  remainingAmountType: LpRuleProgressTypeEnumOptions;
  achieved: boolean;
  canBeClaimed: boolean;
  lastTimeClaimed?: UtcTime;
  expirationPeriodInDays?: number;
  ruleHasFinished: boolean;
  ruleHasPassed: boolean;
  conditions: DbLpRuleConditionEnumOptions[];
  consider: DbLpRuleConditionConsiderEnumOptions;
}

/** An entry of the coins' history. */
export interface LpOperation {
  id: number;
  type: LpOperationTypeEnumOptions;
  amount: number;
  ruleName?: string | LocalizableText;
  orderId?: number;
  accruedAt: UtcTime;
  expirationDate?: UtcTime;
}

interface LpProduct {
  id: number;
  displayName: LocalizableText;
  description?: LocalizableText;
  priceInPoints: number;
  mainImageId?: number;
  canBuy: boolean;
  buyAvailability: LpProductBuyAvailabilityOptions;
}

/** Goods are delivered to an address. */
export interface LpGood extends LpProduct {
  deliveryTime?: LocalizableText;
  showSizes: boolean;
  sizes?: ProductSizeOptions[];
}

/** A service is a bonus bought with coins. */
export interface LpService extends LpProduct {
  durationDays?: number;
  tiers?: BonusTier[];
  bonus?: Pick<
    BonusProgram,
    | 'type'
    | 'value'
    | 'currency'
    | 'transactionValueType'
    | 'amountInUsd'
    | 'tiersBased'
    | 'tiers'
    | 'start'
    | 'finish'
    | 'durationDays'
    | 'minDepositRequired'
    | 'minProfitForReturn'
    | 'maxProfitForReturn'
  > & { requiredLots?: number };
}

export interface LpGoodsOrder {
  firstName: string;
  lastName: string;
  countryId: number;
  city: string;
  address: string;
  postalCode: string;
  /** In E.164 form; empty when none was valid. */
  phoneNumber: string;
  /** Left out for goods without sizes. */
  size?: ProductSizeOptions;
}

export interface LpOrder {
  /** The order's number. */
  id: number;
  displayName: LocalizableText;
  productDescription?: LocalizableText;
  mainImageId?: number;
  priceInPoints: number;
  size?: ProductSizeOptions;
  state: DbLpOrderStateOptions;
  createdAt: UtcTime;
  trackingNumber?: string;
  delivery?: Pick<LpGoodsOrder, 'countryId' | 'city' | 'address' | 'postalCode' | 'phoneNumber'>;
}

export interface LpProductImage {
  id: number;
  type: DbLpProductMediaTypeEnumOptions;
  youtubeUrl?: string;
  /** Lowest first. */
  position: number;
}
