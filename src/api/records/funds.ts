import type { PagedResult } from '@/core/http/types';
import type {
  DbContestTransactionTypeEnumOptions,
  DbCtInvestorReportTypeEnumOptions,
  DbTransResultEnumOptions,
  DbTransStatusEnumOptions,
  DbTransTypeEnumOptions,
  DbWalletTypeEnumOptions,
  WalletOperationsFilterByEnumOptions,
} from '../enums';
import type { MFileRef, Period, UtcTime } from './shared';

export interface Wallet {
  id: number;
  type: DbWalletTypeEnumOptions;
  balance: number;
  balanceInUsd: number;
  currency: string;
  /** What may leave the wallet. */
  available: number;
  availableInUsd: number;
}

/** One end of a money movement names its side by the fields of one kind; an id of 0 names none. */
export interface TransactionSide {
  amount: number;
  commission: number;
  currency: string;
  metaAccountId?: number;
  metaAccountLogin?: number;
  metaAccountName?: string;
  walletId?: number;
  pspId?: number;
  pspName?: string;
  ctInvestorId?: number;
  ctManagerId?: number;
  ctManagerName?: string;
}

/** One money movement. */
export interface FundsTransaction {
  id: number;
  createdAt: UtcTime;
  from: TransactionSide;
  to: TransactionSide;
  state: { status: DbTransStatusEnumOptions; result: DbTransResultEnumOptions };
  /** The fee, when the money paid for a copy-trading strategy. */
  ctInvestorReportType?: DbCtInvestorReportTypeEnumOptions;
  contestTransactionType?: DbContestTransactionTypeEnumOptions;
  /** The person through whom the money goes. */
  depository?: {
    fullName: string;
    email: string;
    phoneNumber: string;
    banks: { name: string }[];
    greetingMessageFormatted?: string;
    greetingMessagePlainText?: string;
  };
  /** Went through the broker's own depository instead of a local depositor. */
  isQd?: boolean;
  qdDepositoryImageId?: number;
  ldDepositoryImageId?: number;
  /** A photo of the payment may be attached, or is. */
  canConfirmDepositorPayment?: boolean;
  hasPaymentConfirmation?: boolean;
}

export interface TransactionFilter extends Period {
  types: DbTransTypeEnumOptions[];
  metaAccountId?: number;
  walletId?: number;
}

/** The payment provider's own fields, as its form fills them. */
type ProviderFields = Record<string, unknown>;

export interface DepositRequest {
  /** In the paying method's currency, `pspCurrency`. */
  amountFrom: number;
  pspCurrency: string;
  bonusProgramId?: number;
  /** For a strategy also `coefficient` (the risk multiplier), `password` and `partnerCode`. */
  extra?: ProviderFields;
  /** Proof of the payment, where the method asks for one with the deposit. */
  confirmation?: MFileRef;
}

/** A withdrawal that a provider starts on its own page needs no one-time code. */
export interface WithdrawalForm {
  /** In the currency of the account or wallet that the money leaves. */
  amountFrom: number;
  pspCurrency: string;
  disconnectInvestorIfNeeded: boolean;
  /** A bank statement, where the method asks for one. */
  withdrawalApprovalDocument?: MFileRef;
  extra?: ProviderFields;
}

export interface WithdrawalRequest extends WithdrawalForm {
  /** The code that the user typed, with the `id` and `secret` that came when it was sent. */
  otpPin: string;
  otpId: number;
  otpSecret: string;
}

/** Between the user's own accounts and wallets; the amount is in the giving side's currency. */
export interface TransferRequest {
  amountFrom: number;
}

export interface TransferFromAccountRequest extends TransferRequest {
  disconnectCtInvestorIfNeeded: boolean;
}

/** A partner's commission on its way to the primary wallet. */
export interface CommissionTransferRequest {
  amountInUsd: number;
}

/** US dollars that may still be withdrawn, by the `displayName` of a payment method's category; 0 if missing. */
export type WithdrawalBreakdown = Partial<Record<string, number>>;

/** Fields of an earlier withdrawal or deposit, as JSON. */
export interface WithdrawalBankAccount {
  params: string;
}

export interface WalletOperationsFilter {
  filter: WalletOperationsFilterByEnumOptions;
  from: UtcTime;
  to: UtcTime;
}

/** One day of a partner's wallet, in US dollars. */
export interface WalletOperationsRow {
  id: number;
  reportFor: UtcTime;
  rebate: number;
  cashback: number;
  additionalCommission: number;
  withdrawal: number;
}

/** Of the whole period, in US dollars. */
export interface WalletOperationsSummary {
  total: number;
  totalRebate: number;
  totalAdditionalCommission: number;
  totalCashback: number;
}

export type WalletOperationsReport = PagedResult<WalletOperationsRow> & { summary: WalletOperationsSummary };
