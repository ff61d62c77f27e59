import type { AccessTokenValidationStateOptions } from '../enums';
import type { Period } from './shared';

export interface PartnerInfo {
  referralLink?: string;
  referralCode?: string;
  /** The partner is a master introducing broker. */
  isMain: boolean;
}

export interface PartnerReportFilter extends Period {
  showOnlyAssignedAccounts: boolean;
}

export interface PartnerReportSummary {
  /** The commission in US dollars and the volume in lots, for each kind of instrument. */
  securities: { securityName: string; commissionEarned: number; totalVolumeInLotsUsd: number }[];
  numberClientOfReferrals: number;
  numberAccountOfReferrals: number;
}

export interface MainIbSummary {
  /** How many lots each level requires and which commission it pays. */
  levels: { id: number; lotsInUsd: number; commissionInUsd: number }[];
  /** The lots and the commission that the partner has reached. */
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
  /** 0 means January. */
  month: number;
  lotsInUsd: number;
}
