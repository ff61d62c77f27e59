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
  /** In E.164 form; empty until one is given. */
  phone?: string;
  countryId: number;
  /** Host of the user's web area, on which shared links are built. */
  domain: string;
  /** State of the identity verification; `additionalStatus` is that of the second set of documents. */
  status: DbQFormStatusEnumOptions;
  additionalStatus: DbQFormStatusEnumOptions;
  confirmation: { email: boolean; phone: boolean; profile: boolean };
  regulation: { canDepositWithoutKyc: boolean; canOpenRealAccountWithoutKyc: boolean };
  /** Signed up elsewhere and still to complete the registration here. */
  preRegistration: boolean;
  registrationMethod: RegistrationMethodOptions;
  isInsider: boolean;
  isFirstDepositMade: boolean;
  hasAutoDemoAccountCreated: boolean;
  hasAutoRealAccountCreated: boolean;
  /** A local depositor, through whom others deposit and withdraw. */
  isLd: boolean;
  /** Contacts come from the business-development manager instead of the account manager. */
  isBdManager: boolean;
  hasAccountManager: boolean;
  hasBdManager: boolean;
  /** Accepted the disclaimer of the market analysis. */
  isAgreed: boolean;
  isLoyaltyProgramAssigned: boolean;
}

/** Without a token only the user is known: nobody is signed in. */
export type SignInResult = UserInfo & { token?: string };

/** Both texts are empty when no captcha was shown. */
export interface CaptchaAnswer {
  captchaId: string;
  captchaAnswer: string;
}

export interface Captcha {
  id: string;
  /** A PNG picture. */
  imageBase64: string;
}

export interface CaptchaRequirement {
  captchaRequired: boolean;
  blocked: boolean;
  /** Absent when the backend gives the block no end. */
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
  /** In E.164 form. */
  phone: string;
}

export interface RegistrationCompletion {
  countryId: number;
  acceptTermsConditions: boolean;
  password: string;
  repeatPassword: string;
}

/** Names the one-time code that was just sent; the typed code goes back with both. */
export interface OneTimeCode {
  id: number;
  secret: string;
}

/** A wrong code is a successful answer that holds a message. */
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
  /** The backend's own spelling. */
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
  /** Two letters, also the name of the flag's icon. */
  alfa2: string;
  phoneCode: string;
}

/** Addresses of a regulator's documents. */
export interface LegalLinks {
  termsConditions: string;
}

export interface Manager {
  fullName?: string;
  email?: string;
  /** A WhatsApp number as typed by hand. */
  contact?: string;
  phone?: string;
  info?: string;
}
