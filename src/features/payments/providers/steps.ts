import type { ComponentType, ReactNode } from 'react';
import type { Psp, PspDepositAnswer } from '@/api';
import type { PaymentRedirect } from '@/core/navigation/params';
import type { FinancialUnit, Photo } from '@/core/utils';
import type { Payment, PaymentMethod, PaymentResponseData, PaymentType } from '../payment';
import type { Field, Words } from './fields';
import type { Values } from './readFields';

export interface AmountProps {
  paymentType: PaymentType;
  paymentMethod: PaymentMethod;
  unit: FinancialUnit;
}

/** The values that a provider's fields may depend on. */
export interface Situation extends Omit<AmountProps, 'paymentMethod'> {
  psp: Psp;
  amount: number | null;
  values: Values;
}

/**
 * The slots of the amount step. Only in the names of this type and its two siblings, "strategy" means a set of slots.
 * Everywhere else it is a copy-trading strategy.
 */
export interface SpecifyAmountScreenStrategy {
  /** Wraps the whole step and may render something else instead of `children`. */
  Prescreen: ComponentType<AmountProps & { children: ReactNode }>;
  /** Rendered above the form. */
  Alert: ComponentType<AmountProps & { setContinueButtonDisabled(isDisabled: boolean): void }>;
  useFields(situation: Situation): readonly Field[];
  /** Rendered below the fee and the amount that arrives. */
  AdditionalInfo: ComponentType<AmountProps>;
  /** An additional rule, which runs once the amount has passed all other rules. Returns the error message. */
  amountValidationEffect?(amount: number): string | undefined;
  /** The keys of `extra` that identify a payee among the saved ones. Default: all keys. */
  validatingFields?: readonly string[];
  continueButtonText: Words;
}

/** How the wizard continues after a request. */
export interface Reactions {
  /** Called while the wizard is mounted. If the user has left the wizard, a toast reports the result instead. */
  onResponse(response: PspDepositAnswer): void;
  /**
   * Whether the user still has to pay or confirm. The toast for a user who has left the wizard then says so, instead
   * of reporting a success.
   */
  isUnfinished?(response: PspDepositAnswer): boolean;
  /** Returns `true` if it has handled the failure. */
  onFailure?(failure: unknown): boolean;
  /** Keeps the user on the summary after a failure, to try again, instead of moving on to the result step. */
  staysOnFailure?: boolean;
  /** The same after a refusal only. Without a response, the money may be on its way. */
  staysOnRefusal?: boolean;
}

export interface MoneyRequest extends Reactions {
  perform(): Promise<PspDepositAnswer>;
  /**
   * For a confirmation: the response that asks for it. If the request fails, the summary follows it again, because the
   * user may have closed the sheet, or left the wizard and come back. Otherwise only a new payment would be left.
   */
  askAgain?: PspDepositAnswer;
}

export interface SummaryProps extends Payment {
  /** `true` while a request runs, and after `setLoading(true)`. */
  loading: boolean;
  setLoading(isLoading: boolean): void;
  setButtonDisabled(isDisabled: boolean): void;
  /** The photo that proves a payment outside of the app. It is sent with the deposit. */
  proof?: Photo;
  setProof(proof?: Photo): void;
  /** Sends a new payment after a press on the summary's button. A provider calls it through `useOwnRequest`. */
  send(request: MoneyRequest): void;
  /** Receives the response if the user left this payment while it was in flight. Sends nothing. */
  rejoin(reactions: Reactions): void;
  /** Sends the user's confirmation of a payment that exists already, so nobody asks whether its terms still hold. */
  confirm(request: MoneyRequest): void;
  /** Moves on to the result step. `openPage` opens the provider's page instead. */
  finish(response: PaymentResponseData): void;
  openPage(page: PaymentRedirect): void;
  /** For a payment that exists, although its response lacks what is needed to continue. */
  endInDoubt(missing: string): void;
}

/** Returns the provider's page for a deposit's response, or `undefined` to continue with the result step. */
export type Redirect = (response: PspDepositAnswer, psp: Psp) => PaymentRedirect | undefined;

/** The slots of the summary. */
export interface PaymentSummaryScreenStrategy {
  ContentWrapper: ComponentType<SummaryProps & { children: ReactNode }>;
  /** The names of the provider's fields that the summary repeats, in this order. Default: all fields. */
  rows?: readonly string[];
  /** Rendered between the rows and the total. */
  AdditionalFields: ComponentType<SummaryProps>;
  /** Rendered below the total. */
  AdditionalInfo: ComponentType<SummaryProps>;
  redirect?: Redirect;
  /**
   * Whether the page's address is known, for a provider whose responses do not contain it. While it is unknown, the
   * deposit is not offered.
   */
  isPageKnown?(psp: Psp): boolean;
  /**
   * Returns what the result step shows the user to pay with, for example a QR code. If the response lacks it, the
   * deposit ends with an unknown outcome.
   */
  paidBy?(response: PspDepositAnswer): unknown;
  /** Replaces the deposit request, or the sheet that asks for a withdrawal's code. */
  customContinueHandler?(): void;
  continueButtonText: Words;
}

/** Data that a provider keeps while the result is shown. */
export type PaymentMethodData = Record<string, unknown>;

export interface CompleteProps extends Payment {
  responseData: PaymentResponseData;
  paymentMethodData: PaymentMethodData;
  onPaymentMethodDataChange(data: PaymentMethodData): void;
}

/** The slots of the result step. */
export interface CompleteScreenStrategy {
  rows?: readonly string[];
  /** Rendered between the rows and the total. */
  AdditionalFields: ComponentType<CompleteProps>;
  /** Rendered below the total of a deposit and above the total of a withdrawal. */
  AdditionalInfo: ComponentType<CompleteProps>;
  /**
   * Disables the button that leaves the step, and delays a deposit's toast, while the user still has to confirm
   * something.
   */
  isToDisableContainerButton(props: CompleteProps): boolean;
  /** Whether the step shows the user how to pay: a code, an account or instructions. */
  tellsHowToPay: boolean;
  successMessage: Words;
  errorMessage: Words;
}

/** The slots of the three steps for one direction of a method. */
export interface PaymentSystemMethod {
  SpecifyAmount: SpecifyAmountScreenStrategy;
  PaymentSummary: PaymentSummaryScreenStrategy;
  Complete: CompleteScreenStrategy;
}

/** A missing direction is not offered. */
export type PaymentSystem = Partial<Record<PaymentType, PaymentSystemMethod>>;
