import type { BonusProgram, DepositRequest, Psp, PspDepositAnswer, Wallet, WithdrawalForm } from '@/api';
import type { PaymentRouteParams } from '@/core/navigation/params';
import type { FinancialUnit } from '@/core/utils';
import type { Entries } from './amount/entries';
import type { Reading } from './providers/readFields';

export type PaymentType = PaymentRouteParams['type'];

/** A wallet can only be used for a deposit into a strategy. */
export type PaymentMethod = Psp | Wallet;

/** The request body. `toWithdrawal` and the one-time code complete that of a withdrawal when it is sent. */
export type PaymentFormData = DepositRequest & Pick<WithdrawalForm, 'withdrawalApprovalDocument'>;

/** The amounts of a payment, in the currency of the side that receives it. */
export interface PaymentData {
  convertedAmount: number;
  fees: number;
  /** The amount that arrives. */
  netAmount: number;
}

/**
 * The payment that the amount step passes on. The summary and the result show and send these values and never
 * recalculate them.
 */
export interface Payment extends Pick<Reading, 'rows' | 'chosen'> {
  paymentType: PaymentType;
  unit: FinancialUnit;
  paymentMethod: PaymentMethod;
  formData: PaymentFormData;
  paymentData: PaymentData;
  bonus?: BonusProgram;
  /** The user has accepted that the withdrawal disconnects the account from its strategy. */
  acceptsDisconnect?: boolean;
  /** The exchange rate of `paymentData`. */
  rate: number;
  /** The time of `paymentData`. */
  madeAt: number;
  /** The entries from which the payment was made. */
  entries: Entries;
}

export type PaymentResponseData =
  | { status: 'success'; data: PspDepositAnswer }
  /** `isUncertain`: the outcome is unknown, so the money may have moved. */
  | { status: 'error'; isUncertain?: boolean };
