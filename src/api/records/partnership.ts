import type { AccessTokenValidationStateOptions } from '../enums';
import type { Period } from './shared';

export interface PartnerInfo {
  referralLink?: string;
  referralCode?: string;
  /** A master introducing broker. */
  isMain: boolean;
}

export interface PartnerReportFilter extends Period {
  showOnlyAssignedAccounts: boolean;
}

export interface PartnerReportSummary {
  /** Commission in US dollars and volume in lots, by kind of instrument. */
  securities: { securityName: string; commissionEarned: number; totalVolumeInLotsUsd: number }[];
  numberClientOfReferrals: number;
  numberAccountOfReferrals: number;
}

export interface MainIbSummary {
  /** The lots that a level takes and the commission that it gives. */
  levels: { id: number; lotsInUsd: number; commissionInUsd: number }[];
  /** What the partner has reached. */
  lotsInUsd: number;
  commissionInUsd: number;
}

export interface PartnerCashbackStatus {
  isRecipient: boolean;
  isDistributor: boolean;
}

export interface TelegramBot {
  id: number;
  shareLinkUrl: string;
}

export interface TelegramTokenCheck {
  isValid: AccessTokenValidationStateOptions;
  botShareLink?: string;
}

export interface MonthlyVolume {
  /** 0 is January. */
  month: number;
  lotsInUsd: number;
}
