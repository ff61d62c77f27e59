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

/** An achievement. Rewards and prices are in coins. */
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

/** An entry in the history of the coins. */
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

/** A product that is delivered to an address. */
export interface LpGood extends LpProduct {
  deliveryTime?: LocalizableText;
  showSizes: boolean;
  sizes?: ProductSizeOptions[];
}

/** A bonus that the user can buy with coins. */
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
  /** In E.164 format. Empty if the user has entered no valid number. */
  phoneNumber: string;
  /** Missing for goods without sizes. */
  size?: ProductSizeOptions;
}

export interface LpOrder {
  /** The id is also the order number that the user sees. */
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
  /** Images are sorted by their position, the lowest first. */
  position: number;
}
