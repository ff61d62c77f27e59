import type { CentaurumPaymentInstructionsStatusOptions } from '../enums';
import type { LocalizableText, UtcTime } from './shared';

/** An amount in the currency `from` is multiplied by `rate` to get the amount in the currency `to`. */
export interface ConversionRate {
  from: string;
  to: string;
  rate: number;
}

export interface PspCommission {
  /** The commission is a percentage of the amount, but at least `percentageMinimum`. `fixed` is added to it. */
  percentage: number;
  percentageMinimum: number;
  fixed: number;
}

/** A missing maximum or a maximum of 0 means no limit. */
interface PspLimits {
  minimum: number;
  maximum?: number;
}

export interface PspCurrency {
  /** The code of the currency. */
  pspCurrency: string;
  depositLimits: PspLimits;
  withdrawalLimits: PspLimits;
  /** The commissions by the currency of the user's account or wallet. "USD" also applies to "USC" and "USF". */
  commissions: Partial<
    Record<
      string,
      { userCurrency: string; depositCommission: PspCommission; withdrawalCommission: PspCommission }
    >
  >;
  order?: number;
  /** The amount from which a withdrawal requires a bank statement, if the payment method requires one at all. */
  minWithdrawalWithBankApproval?: number;
}

export interface PspMaintenance {
  isMaintenanceMode: boolean;
  expectedMaintenanceFinishedAt?: UtcTime;
}

/** A payment method. */
export interface Psp {
  id: number;
  /** The technical name of the provider. */
  name: string;
  displayName: string;
  /** The key of the method's payment system. */
  type: string;
  /** Methods are grouped by the `displayName` of their category. A method without one is not listed. */
  category?: {
    displayName?: string;
    color: string;
    order: number;
    showNotification: boolean;
    notificationText?: LocalizableText;
  };
  /** The currencies by their code. The first one is the default. */
  currencies: Record<string, PspCurrency>;
  /** The method's own rates, which take precedence over the general rates. */
  rates?: ConversionRate[];
  params: PspParams;
  maintenanceInfo?: { deposits: PspMaintenance; withdrawals: PspMaintenance };
  isDepositAllowed: boolean;
  isWithdrawalAllowed: boolean;
  needWithdrawalBankApproval: boolean;
}

/** The settings of a payment method. Each provider uses only some of them. */
export interface PspParams {
  /** The URL to which the provider's deposit form is posted. */
  address?: string;
  /** The labels of two additional withdrawal fields. A field without a label is not shown. */
  field1?: LocalizableText;
  field2?: LocalizableText;
  /** If the list is missing, the user types the name of the bank. */
  banksList?: string[];
  /** The details of the account that receives a deposit. */
  accountName?: string;
  bankName?: string;
  accountNumber?: string;
  ifscCode?: string;
  branchAddress?: string;
  upiId?: string;
  /** A PNG image in base64. */
  qrCode?: { data: string };
  depositSuccess?: LocalizableText;
  withdrawalSuccess?: LocalizableText;
  hintOnDeposit?: LocalizableText;
  hintOnWithdrawal?: LocalizableText;
  /** The local depositors for the requested amount and currency, in the order in which they are shown. */
  names?: string[];
  nameToInfo?: Partial<Record<string, LocalDepositorInfo>>;
}

/** A person through whom users deposit and withdraw money. */
export interface LocalDepositorInfo {
  fullName: string;
  /** The depositor's own rates, which take precedence over the rates of the method. */
  rates?: ConversionRate[];
  /** Only the first method is used. */
  depositMethods?: DepositorMethod[];
  withdrawalMethods?: DepositorMethod[];
}

export interface DepositorMethod {
  name: string;
  imageId?: number;
  params: {
    email?: string;
    phoneNumber?: string;
    /** The name "All banks" means every bank. */
    banks?: { name: string }[];
    greetingMessageFormatted?: string;
    greetingMessagePlainText?: string;
  };
}

/** The rates by the code of the first currency and then of the second. A missing pair counts as 0. */
export interface ConversionRates {
  rates: Partial<Record<string, Partial<Record<string, number>>>>;
}

export interface PspMaintenanceState {
  deposits: PspMaintenance;
  withdrawals: PspMaintenance;
  /** The response is outdated after this time. */
  invalidateCheckAt?: UtcTime;
}

/**
 * The response to a deposit, which contains the next step. Each provider sets its own fields, which its payment
 * system reads.
 */
export interface PspDepositAnswer {
  /** The id of the new transaction. */
  id?: number;
  /** The URL of the provider's page. The name of the field depends on the provider. */
  checkoutUrl?: string;
  checkout_url?: string;
  redirectUrl?: string;
  redirect_url?: string;
  redirectToUrl?: string;
  paymentLink?: string;
  paymentUrl?: string;
  result?: { redirectUrl?: string };
  uri?: string;
  url?: string;
  reference?: string;
  /** The fields of the form that is posted to `uri`. */
  parameters?: { name: string; value: string }[];
  /** The HTML of the provider's page. */
  html?: string;
  /** QR codes. Most are PNG images in base64, but some providers send the text to encode. */
  checkout_html?: string;
  code?: string;
  qrBase64?: string;
  qrCode?: string;
  qrString?: string;
  /** The URL of a QR image. */
  qrImageUrl?: string;
  banks?: { id: number; name: string; qr_code_url: string }[];
  /** A virtual account, which is valid until `expirationTime`. */
  vaNumber?: string;
  expirationTime?: UtcTime;
  publicKey?: string;
  referenceTransaction?: string;
  transId?: string;
  transactionId?: string;
  otpAuthRequired?: boolean;
  stkPromtAuthRequired?: boolean;
  pendingAuth?: unknown;
}

/**
 * The next step of a deposit that is confirmed in several steps. The deposit is complete if `otpAuthRequired`,
 * `stkPromtAuthRequired` and `redirectToUrl` are all missing.
 */
export type KoraPayV2DepositResult = Pick<
  PspDepositAnswer,
  'id' | 'otpAuthRequired' | 'stkPromtAuthRequired' | 'redirectToUrl' | 'pendingAuth'
>;

export interface PaymentHotBank {
  bankId: number;
  binCode: string;
  name: { en: string; vi: string };
}

export interface ProviderOption {
  code: string;
  name: string;
}

export interface LomaBank {
  id: string;
  code: string;
  nameTh: string;
  nameEn: string;
}

export interface MoreBranch {
  branchId: number;
  branchName: string;
}

export interface CentaurumInstructions {
  status: CentaurumPaymentInstructionsStatusOptions;
  /** The URL of the payment page, as soon as it is available. */
  qrData?: string;
}

export interface PayportInvoice {
  hasActiveInvoice: boolean;
  transactionId?: number;
}

/** The labels by their ids, in the requested language. */
export interface GlobxpayLookups {
  gender: Record<string, string>;
  nationalities: Record<string, string>;
  kycDocuments: Record<string, string>;
}

export interface GlobxpayRegistration {
  firstNameEn: string;
  secondNameEn: string;
  lastNameEn: string;
  firstNameAr: string;
  secondNameAr: string;
  lastNameAr: string;
  phoneNumber: string;
  password: string;
  /** The ids come from `GlobxpayLookups`. */
  nationalityCode: string;
  genderId: number;
  /** The misspelling comes from the provider. */
  identityTypId: number;
  idNumber: string;
  birthDate: UtcTime;
  identificationExpiryDate: UtcTime;
}

export interface GlobxpayWallets {
  accounts: { accountReference: string; accountNumber: string; swiftCode: string }[];
  /** An error of the provider, although the response itself was successful. */
  firstErrorOrDefault?: { description: string };
}
