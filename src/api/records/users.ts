import type {
  DbQFormStatusEnumOptions,
  DbUserGenderEnumOptions,
  MmGlobalNotificationUserEnumOptions,
  RegistrationMethodOptions,
} from '../enums';
import type { LocalizableText, UtcTime } from './shared';

export interface UserInfo {
  id: number;
  email: string;
  firstName: string;
  lastName: string;
  /** In E.164 format. Empty if the user has not entered one. */
  phone?: string;
  countryId: number;
  /** The host of the user's web area. Shared links start with it. */
  domain: string;
  /** The status of the identity verification. `additionalStatus` is the status of the second set of documents. */
  status: DbQFormStatusEnumOptions;
  additionalStatus: DbQFormStatusEnumOptions;
  confirmation: { email: boolean; phone: boolean; profile: boolean };
  regulation: { canDepositWithoutKyc: boolean; canOpenRealAccountWithoutKyc: boolean };
  /** The user has signed up elsewhere and must still complete the registration in the app. */
  preRegistration: boolean;
  registrationMethod: RegistrationMethodOptions;
  isInsider: boolean;
  isFirstDepositMade: boolean;
  hasAutoDemoAccountCreated: boolean;
  hasAutoRealAccountCreated: boolean;
  /** The user is a local depositor, through whom others deposit and withdraw money. */
  isLd: boolean;
  /** The user's contact is the business-development manager instead of the account manager. */
  isBdManager: boolean;
  hasAccountManager: boolean;
  hasBdManager: boolean;
  /** The user has accepted the disclaimer of the market analysis. */
  isAgreed: boolean;
  isLoyaltyProgramAssigned: boolean;
}

/** If the token is missing, the user is known but not signed in. */
export type SignInResult = UserInfo & { token?: string };

/** Both texts are empty if no captcha was shown. */
export interface CaptchaAnswer {
  captchaId: string;
  captchaAnswer: string;
}

export interface Captcha {
  id: string;
  /** A PNG image. */
  imageBase64: string;
}

export interface CaptchaRequirement {
  captchaRequired: boolean;
  blocked: boolean;
  /** Missing if the block has no end. */
  blockedUntil?: UtcTime;
}

export interface UserRights {
  canDeposit: boolean;
  canWithdraw: boolean;
  canUseKycForBonusFlowAsync: boolean;
  featureRights: { allowCalls: boolean; voiceMessages: boolean };
  partnerToolsRights: {
    telegramBot: boolean;
    telegramBotsAmountLimit: number;
    registrationBlock: boolean;
    registrationModal: boolean;
  };
}

export interface Language {
  id: number;
  /** The language code, such as "en" or "zh-tw". */
  shortName: string;
  fullName: string;
}

export interface GlobalNotification {
  id: number;
  type: MmGlobalNotificationUserEnumOptions;
  notificationTitle: LocalizableText;
  notificationText: LocalizableText;
}

export interface Registration extends CaptchaAnswer {
  email: string;
  countryId: number;
  password: string;
  partnerCode?: string;
  fullName: string;
  hubSpotMarketingConsent: boolean;
  /** In E.164 format. */
  phone: string;
}

export interface RegistrationCompletion {
  countryId: number;
  acceptTermsConditions: boolean;
  password: string;
  repeatPassword: string;
}

/** Identifies a one-time code that was sent. Both fields are sent back with the code that the user enters. */
export interface OneTimeCode {
  id: number;
  secret: string;
}

/** The response to an entered code. A wrong code also gets a successful response, which then contains a message. */
export type CodeVerdict = { data?: { message?: string } } | null;

export interface ConfirmedProfile {
  /** The full name. */
  localName?: string;
  birthDate?: UtcTime;
  city?: string;
  address?: string;
}

export interface ProfileUpdate {
  localName: string;
  /** The misspelling comes from the backend. */
  geneder: DbUserGenderEnumOptions;
}

export interface ShippingAddress {
  countryId?: number;
  state?: string;
  city?: string;
  streetName1?: string;
  streetName2?: string;
  postalCode?: string;
  house?: string;
}

export interface MarketingConsent {
  hasConsent: boolean;
  shouldShowPopup: boolean;
}

export interface Country {
  id: number;
  name: string;
  /** The two-letter country code, which is also the name of the flag's icon. */
  alfa2: string;
  phoneCode: string;
}

/** The URLs of a regulator's documents. */
export interface LegalLinks {
  termsConditions: string;
}

export interface Manager {
  fullName?: string;
  email?: string;
  /** A WhatsApp number, which was typed by hand and can have any format. */
  contact?: string;
  phone?: string;
  info?: string;
}
