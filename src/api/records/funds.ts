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
  /** The amount that can leave the wallet. */
  available?: number;
  availableInUsd: number;
}

/**
 * One side of a transaction. Only the fields for one kind of side are set, for example those of a wallet. An id of 0
 * counts as missing.
 */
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

/** A deposit, a withdrawal, a transfer or a fee. */
export interface FundsTransaction {
  id: number;
  createdAt: UtcTime;
  from: TransactionSide;
  to: TransactionSide;
  state: { status: DbTransStatusEnumOptions; result: DbTransResultEnumOptions };
  /** The kind of fee, if the transaction has paid for a copy-trading strategy. */
  ctInvestorReportType?: DbCtInvestorReportTypeEnumOptions;
  contestTransactionType?: DbContestTransactionTypeEnumOptions;
  /** The local depositor who passes the money on. */
  depository?: {
    fullName: string;
    email: string;
    phoneNumber: string;
    banks: { name: string }[];
    greetingMessageFormatted?: string;
    greetingMessagePlainText?: string;
  };
  /** The money went through the broker's own depository instead of a local depositor. */
  isQd?: boolean;
  qdDepositoryImageId?: number;
  ldDepositoryImageId?: number;
  /** The user can attach a photo of the payment. `hasPaymentConfirmation` is set if one is attached. */
  canConfirmDepositorPayment?: boolean;
  hasPaymentConfirmation?: boolean;
}

export interface TransactionFilter extends Period {
  types: DbTransTypeEnumOptions[];
  metaAccountId?: number;
  walletId?: number;
}

/** Fields that only one payment provider uses, as the user has filled them in. */
type ProviderFields = Record<string, unknown>;

export interface DepositRequest {
  /** In the currency of the payment method, `pspCurrency`. */
  amountFrom: number;
  pspCurrency: string;
  bonusProgramId?: number;
  /**
   * For a deposit into a strategy, `extra` also contains `coefficient` (the risk multiplier), `password` and
   * `partnerCode`.
   */
  extra?: ProviderFields;
  /** A proof of the payment, if the payment method requires one with the deposit. */
  confirmation?: MFileRef;
}

/** A withdrawal that the user confirms on the provider's page, so it needs no one-time code. */
export interface WithdrawalForm {
  /** In the currency of the account or wallet from which the money is withdrawn. */
  amountFrom: number;
  pspCurrency: string;
  disconnectInvestorIfNeeded: boolean;
  /** A bank statement, if the payment method requires one. */
  withdrawalApprovalDocument?: MFileRef;
  extra?: ProviderFields;
}

export interface WithdrawalRequest extends WithdrawalForm {
  /**
   * The code that the user has entered. `otpId` and `otpSecret` come from the response with which the code was sent.
   */
  otpPin: string;
  otpId: number;
  otpSecret: string;
}

/** A transfer between the user's own accounts and wallets. The amount is in the currency of the source. */
export interface TransferRequest {
  amountFrom: number;
}

export interface TransferFromAccountRequest extends TransferRequest {
  disconnectCtInvestorIfNeeded: boolean;
}

/** A transfer of a partner's commission to the primary wallet. */
export interface CommissionTransferRequest {
  amountInUsd: number;
}

/**
 * The amounts in US dollars that the user can still withdraw, by the `displayName` of the payment method's category.
 * A missing category counts as 0.
 */
export type WithdrawalBreakdown = Partial<Record<string, number>>;

/** The details of an earlier withdrawal or deposit, as JSON. */
export interface WithdrawalBankAccount {
  params: string;
}

export interface WalletOperationsFilter {
  filter: WalletOperationsFilterByEnumOptions;
  from: UtcTime;
  to: UtcTime;
}

/** The operations of a partner's wallet on one day, in US dollars. */
export interface WalletOperationsRow {
  id: number;
  reportFor: UtcTime;
  rebate: number;
  cashback: number;
  additionalCommission: number;
  withdrawal: number;
}

/** The totals of the selected period, in US dollars. */
export interface WalletOperationsSummary {
  total: number;
  totalRebate: number;
  totalAdditionalCommission: number;
  totalCashback: number;
}

export type WalletOperationsReport = PagedResult<WalletOperationsRow> & { summary: WalletOperationsSummary };
