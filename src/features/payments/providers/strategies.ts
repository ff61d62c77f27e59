import type { ComponentType, ReactNode } from 'react';
import type { BonusProgram, DepositRequest, Psp, PspDepositAnswer, WithdrawalForm } from '@/api';
import type { PaymentRedirect, PaymentRouteParams } from '@/core/navigation/params';
import type { FinancialUnit } from '@/core/utils';
import type { PaymentData } from '../amounts';
import type { PaymentMethod } from '../requests';
import type { Field, Words } from './fields';
import type { Reading, Values } from './readFields';

export type PaymentType = PaymentRouteParams['type'];

/** The body of the request; a withdrawal's code is added last. */
export type PaymentFormData = DepositRequest & Partial<WithdrawalForm>;

/** A payment as the amount step hands it on. The later steps show and send this, and work nothing out anew. */
export interface Payment extends Pick<Reading, 'rows' | 'chosen'> {
  paymentType: PaymentType;
  unit: FinancialUnit;
  paymentMethod: PaymentMethod;
  formData: PaymentFormData;
  paymentData: PaymentData;
  bonus?: BonusProgram;
}

export type PaymentResponseData =
  | { status: 'success'; data: PspDepositAnswer }
  /** `isUncertain`: no answer came, so the money may have moved all the same. */
  | { status: 'error'; isUncertain?: boolean };

export interface AmountProps {
  paymentType: PaymentType;
  paymentMethod: PaymentMethod;
  unit: FinancialUnit;
}

/** What a provider's fields may depend on. */
export interface Situation extends Omit<AmountProps, 'paymentMethod'> {
  psp: Psp;
  amount: number | null;
  values: Values;
}

export interface SpecifyAmountScreenStrategy {
  /** Stands around the whole step, and may show something else in its place. */
  Prescreen: ComponentType<AmountProps & { children: ReactNode }>;
  /** Above the form. */
  Alert: ComponentType<AmountProps & { setContinueButtonDisabled(isDisabled: boolean): void }>;
  useFields(situation: Situation): readonly Field[];
  /** Under the figures. */
  AdditionalInfo: ComponentType<AmountProps>;
  /** A further rule, asked when the amount has passed all others: gives its message. */
  amountValidationEffect?(amount: number): string | undefined;
  /** The keys of `extra` that make a payee the same as a saved one; all unless given. */
  validatingFields?: readonly string[];
  continueButtonText: Words;
}

export interface MoneyRequest<Answer> {
  perform(): Promise<Answer>;
  /** Called while the wizard stands. A person who has left it gets the result's toast instead. */
  onward(answer: Answer): void;
  /** The person has yet to pay or to confirm: one who has left is told that, and not of a success. */
  isUnfinished?(answer: Answer): boolean;
  /** Gives `true` when it has dealt with the failure. */
  onFailure?(failure: unknown): boolean;
  /** A failure is shown on the summary, for another try, and does not lead to the result. */
  staysOnFailure?: boolean;
}

export interface SummaryProps extends Payment {
  /** While a request runs or `setLoading` says so. */
  loading: boolean;
  setLoading(isLoading: boolean): void;
  setButtonDisabled(isDisabled: boolean): void;
  /** Adds to the body, as a proof of payment. */
  amendFormData(more: Partial<PaymentFormData>): void;
  /** The one way to move money from the summary: one request at a time, with stepper and button held. */
  send<Answer>(request: MoneyRequest<Answer>): void;
  /** The summary's own deposit, for a provider that starts it itself and does some of it differently. */
  sendDeposit(
    own?: Partial<Omit<MoneyRequest<PspDepositAnswer>, 'perform'>> & { body?: DepositRequest },
  ): void;
  /** The two ways on: the result step, and the provider's page. */
  finish(response: PaymentResponseData): void;
  openPage(page: PaymentRedirect): void;
}

/** The provider's page for a deposit's answer. Without one the result step follows. */
export type Redirect = (answer: PspDepositAnswer, psp: Psp) => PaymentRedirect | undefined;

export interface PaymentSummaryScreenStrategy {
  ContentWrapper: ComponentType<SummaryProps & { children: ReactNode }>;
  /** The provider's fields that are repeated, in that order; all unless given. */
  rows?: readonly string[];
  /** After the rows, above the total. */
  AdditionalFields: ComponentType<SummaryProps>;
  /** Under the total. */
  AdditionalInfo: ComponentType<SummaryProps>;
  redirect?: Redirect;
  /** Whether the address of the page is known, where no answer brings it. Until it is, no deposit is offered. */
  isPageKnown?(psp: Psp): boolean;
  /** What the person pays by, where the result step shows it. A deposit whose answer lacks it ends in doubt. */
  paidBy?(answer: PspDepositAnswer): unknown;
  /**
   * Takes the place of the deposit, or of the withdrawal's code sheet. It calls `send` or `sendDeposit` before it
   * returns: a summary that finds a payment on its way calls it too, to join that payment, and a later call would pay.
   */
  customContinueHandler?(): void;
  continueButtonText: Words;
}

/** What a provider notes for itself while the result is shown. */
export type PaymentMethodData = Record<string, unknown>;

export interface CompleteProps extends Payment {
  responseData: PaymentResponseData;
  paymentMethodData: PaymentMethodData;
  onPaymentMethodDataChange(data: PaymentMethodData): void;
}

export interface CompleteScreenStrategy {
  rows?: readonly string[];
  /** After the rows, above the total. */
  AdditionalFields: ComponentType<CompleteProps>;
  /** Under a deposit's total, above a withdrawal's. */
  AdditionalInfo: ComponentType<CompleteProps>;
  /** Holds the way back, and a deposit's toast, while something is still to be confirmed. */
  isToDisableContainerButton(props: CompleteProps): boolean;
  /** The step shows what the deposit is paid with: a code, an account, instructions. */
  tellsHowToPay: boolean;
  successMessage: Words;
  errorMessage: Words;
}

/** How a method goes through the three steps in one direction. */
export interface PaymentSystemMethod {
  SpecifyAmount: SpecifyAmountScreenStrategy;
  PaymentSummary: PaymentSummaryScreenStrategy;
  Complete: CompleteScreenStrategy;
}

/** A direction that is absent is not offered. */
export type PaymentSystem = Partial<Record<PaymentType, PaymentSystemMethod>>;
