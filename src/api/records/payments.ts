import type { CentaurumPaymentInstructionsStatusOptions } from '../enums';
import type { LocalizableText, UtcTime } from './shared';

/** An amount in the currency `from` times `rate` is the amount in `to`. */
export interface ConversionRate {
  from: string;
  to: string;
  rate: number;
}

export interface PspCommission {
  /** Per cent of the amount, but at least `percentageMinimum`; `fixed` is added to it. */
  percentage: number;
  percentageMinimum: number;
  fixed: number;
}

/** No maximum, or one of 0, is no limit. */
interface PspLimits {
  minimum: number;
  maximum?: number;
}

export interface PspCurrency {
  /** The currency's code. */
  pspCurrency: string;
  depositLimits: PspLimits;
  withdrawalLimits: PspLimits;
  /** By the currency of the user's account or wallet; "USD" stands for "USC" and "USF" too. */
  commissions: Partial<
    Record<
      string,
      { userCurrency: string; depositCommission: PspCommission; withdrawalCommission: PspCommission }
    >
  >;
  order?: number;
  /** From this amount on a withdrawal needs a bank statement, where the method asks for one at all. */
  minWithdrawalWithBankApproval?: number;
}

export interface PspMaintenance {
  isMaintenanceMode: boolean;
  expectedMaintenanceFinishedAt?: UtcTime;
}

/** A payment method. */
export interface Psp {
  id: number;
  /** The provider's technical name. */
  name: string;
  displayName: string;
  /** Key of the method's payment system. */
  type: string;
  /** Methods are grouped by its name; one without a name is not listed. */
  category?: {
    displayName?: string;
    color: string;
    order: number;
    showNotification: boolean;
    notificationText?: LocalizableText;
  };
  /** By currency code; the first is the default. */
  currencies: Record<string, PspCurrency>;
  /** The method's own rates, which go before the general ones. */
  rates?: ConversionRate[];
  params: PspParams;
  maintenanceInfo?: { deposits: PspMaintenance; withdrawals: PspMaintenance };
  isDepositAllowed: boolean;
  isWithdrawalAllowed: boolean;
  needWithdrawalBankApproval: boolean;
}

/** Settings of one provider or another. */
export interface PspParams {
  /** Where the provider's deposit form is posted. */
  address?: string;
  /** Labels of two extra withdrawal fields; a field without one is not asked. */
  field1?: LocalizableText;
  field2?: LocalizableText;
  /** Without the list the bank is typed. */
  banksList?: string[];
  /** The account that receives a deposit. */
  accountName?: string;
  bankName?: string;
  accountNumber?: string;
  ifscCode?: string;
  branchAddress?: string;
  upiId?: string;
  /** A PNG picture in base64. */
  qrCode?: { data: string };
  depositSuccess?: LocalizableText;
  withdrawalSuccess?: LocalizableText;
  hintOnDeposit?: LocalizableText;
  hintOnWithdrawal?: LocalizableText;
  /** The local depositors for the amount and currency asked about, in the order to offer them. */
  names?: string[];
  nameToInfo?: Partial<Record<string, LocalDepositorInfo>>;
}

/** A person through whom money is deposited and withdrawn. */
export interface LocalDepositorInfo {
  fullName: string;
  /** These go before the rates of the method. */
  rates?: ConversionRate[];
  /** The first one counts. */
  depositMethods?: DepositorMethod[];
  withdrawalMethods?: DepositorMethod[];
}

export interface DepositorMethod {
  name: string;
  imageId?: number;
  params: {
    email?: string;
    phoneNumber?: string;
    /** "All banks" stands for every bank. */
    banks?: { name: string }[];
    greetingMessageFormatted?: string;
    greetingMessagePlainText?: string;
  };
}

/** By the code of the first currency, then of the second; a missing pair counts as 0. */
export interface ConversionRates {
  rates: Partial<Record<string, Partial<Record<string, number>>>>;
}

export interface PspMaintenanceState {
  deposits: PspMaintenance;
  withdrawals: PspMaintenance;
  /** The answer is out of date from then on. */
  invalidateCheckAt?: UtcTime;
}

/** How a deposit goes on. Each provider fills its own fields; its payment system knows which. */
export interface PspDepositAnswer {
  /** The new money movement. */
  id?: number;
  /** Addresses of the provider's page. */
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
  /** Inputs of the form that is posted to `uri`. */
  parameters?: { name: string; value: string }[];
  /** The page itself. */
  html?: string;
  /** QR codes: PNG pictures in base64 or, for some providers, the text to draw. */
  checkout_html?: string;
  code?: string;
  qrBase64?: string;
  qrCode?: string;
  qrString?: string;
  /** Address of a QR picture. */
  qrImageUrl?: string;
  banks?: { id: number; name: string; qr_code_url: string }[];
  /** A virtual account and the end of its life. */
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

/** What a deposit confirmed in steps asks for next; with none of the three set it is complete. */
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
  /** Address of the payment page, once ready. */
  qrData?: string;
}

export interface PayportInvoice {
  hasActiveInvoice: boolean;
  transactionId?: number;
}

/** Labels by id, in the language asked for. */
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
  /** Ids of the lookups. */
  nationalityCode: string;
  genderId: number;
  /** The provider's own spelling. */
  identityTypId: number;
  idNumber: string;
  birthDate: UtcTime;
  identificationExpiryDate: UtcTime;
}

export interface GlobxpayWallets {
  accounts: { accountReference: string; accountNumber: string; swiftCode: string }[];
  /** The provider's own error, in an answer that succeeded. */
  firstErrorOrDefault?: { description: string };
}
