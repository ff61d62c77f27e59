import type {
  ApplyBonusPromoCodeResultOptions,
  BonusProgramToUserStatusOptions,
  BonusProgramTransactionEnumOptions,
  BonusProgramTypeEnumOptions,
} from '../enums';
import type { LocalizableText, UtcTime } from './shared';

/** Amounts are in `currency`, which is "USD" when absent. */
export interface BonusProgram {
  id: number;
  type: BonusProgramTypeEnumOptions;
  displayName: LocalizableText;
  shortDescription?: LocalizableText;
  description?: LocalizableText;
  currency?: string;
  /** A percentage or an amount, by `transactionValueType`. */
  value?: number;
  valueUsd?: number;
  amountInUsd?: number;
  transactionValueType?: BonusProgramTransactionEnumOptions;
  /** The most that a percentage may come to. */
  maxCreditValue?: number;
  minDepositRequired?: number;
  /** The value depends on the deposit, by `tiers`. */
  tiersBased?: boolean;
  tiers?: BonusTier[];
  /** Worked off with each traded lot. */
  workOffAmountPerLot?: number;
  start?: UtcTime;
  finish?: UtcTime;
  durationDays?: number;
  /** Shown before its start. */
  availableSoon?: boolean;
  /** Ids of the account types that may take the bonus. */
  metaAccountTypeIds?: number[];
  /** Ids of the payment methods with which it holds; all of them when there are none. */
  pspRefIds?: number[];
  /** The backend can open a suitable account itself. */
  autoCreateMetaAccountEnabled?: boolean;
  /** Bought with loyalty coins. */
  purchasedInMarket?: boolean;
  currentNumberOfActivations?: number;
  maxNumberOfActivations?: number;
  /** Limits on withdrawing the profit made with the bonus. */
  minProfitForReturn?: number;
  maxProfitForReturn?: number;
  /** Address of the terms. */
  documentRegulatingUrl?: string;
  /** Imposed while the bonus runs. */
  leverage?: number;
}

export interface BonusTier {
  minLimit: number;
  /** Absent or null on a tier that is open upwards. */
  maxLimit?: number | null;
  value: number;
}

/** A programme that the user has taken, or is offered. */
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
  /** Released with each traded lot. */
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
