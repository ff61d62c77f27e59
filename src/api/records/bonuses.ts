import type {
  ApplyBonusPromoCodeResultOptions,
  BonusProgramToUserStatusOptions,
  BonusProgramTransactionEnumOptions,
  BonusProgramTypeEnumOptions,
} from '../enums';
import type { LocalizableText, UtcTime } from './shared';

/** A bonus programme. All amounts are in `currency`, which defaults to "USD". */
export interface BonusProgram {
  id: number;
  type: BonusProgramTypeEnumOptions;
  displayName: LocalizableText;
  shortDescription?: LocalizableText;
  description?: LocalizableText;
  currency?: string;
  /** A percentage or an amount, depending on `transactionValueType`. */
  value?: number;
  valueUsd?: number;
  amountInUsd?: number;
  transactionValueType?: BonusProgramTransactionEnumOptions;
  /** The maximum bonus if `value` is a percentage. */
  maxCreditValue?: number;
  minDepositRequired?: number;
  /** The value depends on the amount of the deposit, as listed in `tiers`. */
  tiersBased?: boolean;
  tiers?: BonusTier[];
  /** The amount that each traded lot works off. */
  workOffAmountPerLot?: number;
  start?: UtcTime;
  finish?: UtcTime;
  durationDays?: number;
  /** The programme is shown before it starts. */
  availableSoon?: boolean;
  /** The ids of the account types that can receive the bonus. */
  metaAccountTypeIds?: number[];
  /** The ids of the payment methods with which the user receives the bonus. An empty list allows all methods. */
  pspRefIds?: number[];
  /** The backend can open a suitable account for the bonus. */
  autoCreateMetaAccountEnabled?: boolean;
  /** The user has bought the bonus with loyalty coins. */
  purchasedInMarket?: boolean;
  currentNumberOfActivations?: number;
  maxNumberOfActivations?: number;
  /** The limits for withdrawing the profit that was made with the bonus. */
  minProfitForReturn?: number;
  maxProfitForReturn?: number;
  /** The URL of the terms. */
  documentRegulatingUrl?: string;
  /** The leverage that applies while the bonus is active. */
  leverage?: number;
}

export interface BonusTier {
  minLimit: number;
  /** Missing or `null` for a tier without an upper limit. */
  maxLimit?: number | null;
  value: number;
}

/** A programme that the user has joined or can join. */
export interface BonusProgramToUser {
  status: BonusProgramToUserStatusOptions;
  bonusProgram: BonusProgram;
  voucher?: BonusVoucher;
  bonusCreatedAt?: UtcTime;
  bonusFinishAt?: UtcTime;
}

export interface BonusVoucher {
  id: number;
  amountInUsd: number;
  /** The amount that is released with each traded lot. */
  amountPerLotInUsd: number;
  minProfitForReturnInUsd?: number;
  canActivate: boolean;
  canActivateError?: ApplyBonusPromoCodeResultOptions;
}

export interface AvailableBonusesFilter {
  bonusProgramTypes: BonusProgramTypeEnumOptions[];
  includePromoCodeBonus: boolean;
  includeLpBonus?: boolean;
  metaAccountId?: number;
}

export interface ApplyBonusPromoCodeResult {
  result: boolean;
  resultType: ApplyBonusPromoCodeResultOptions;
}
