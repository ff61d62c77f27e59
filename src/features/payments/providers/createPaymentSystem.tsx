import type { ComponentType, FunctionComponent, ReactNode } from 'react';
import type { PspDepositAnswer } from '@/api';
import { translate } from '@/i18n';
import type { PaymentType } from '../payment';
import { type Field, saved, type TextField } from './fields';
import type {
  AmountProps,
  CompleteProps,
  PaymentSummaryScreenStrategy,
  PaymentSystem,
  PaymentSystemMethod,
  Situation,
  SpecifyAmountScreenStrategy,
} from './steps';

type Step = 'amount' | 'summary' | 'complete';

export type ResultProps = CompleteProps & { response: PspDepositAnswer };

/**
 * One direction of a provider. The slots of the steps (`SpecifyAmount`, `PaymentSummary`, `Complete`) are for
 * everything that the other properties cannot express.
 */
export interface Declaration
  extends Slots,
    Pick<SpecifyAmountScreenStrategy, 'validatingFields'>,
    Pick<PaymentSummaryScreenStrategy, 'redirect' | 'isPageKnown' | 'paidBy'> {
  /** A list, or a hook if the fields depend on the method, the user, the backend or other fields. */
  fields?: readonly Field[] | ((situation: Situation) => readonly Field[]);
  /** The names of the fields that the later steps repeat, in this order. Default: all fields. */
  rows?: readonly string[];
  /** The steps that repeat the fields. Default: the summary and, for a withdrawal, the result. */
  rowsOn?: readonly Exclude<Step, 'amount'>[];
  /** Rejects amounts with decimals. */
  wholeAmount?: boolean;
  /** Shows on the result step what the user pays with, for example a QR code. */
  Result?: ComponentType<ResultProps>;
  /** A note that is rendered near the total on the given steps. */
  note?: { Content: FunctionComponent<AmountProps>; on: readonly Step[] };
}

type Slots = { [Name in keyof PaymentSystemMethod]?: Partial<PaymentSystemMethod[Name]> };

const Nothing = () => null;
const Children = ({ children }: { children: ReactNode }) => children;

const wholeOnly = (amount: number) =>
  Number.isInteger(amount) ? undefined : translate('payments:field_errors.amount_must_be_integer');

/**
 * Turns a component that shows the response into a slot of the result step. After a failure the slot renders nothing.
 */
export const onSuccess = (Result: ComponentType<ResultProps>) => (props: CompleteProps) =>
  props.responseData.status === 'success' && <Result {...props} response={props.responseData.data ?? {}} />;

function createSteps(type: PaymentType, declared: Declaration): PaymentSystemMethod {
  const { fields = [], rowsOn = type === 'deposit' ? ['summary'] : ['summary', 'complete'], note } = declared;
  const rowsAt = (step: 'summary' | 'complete') => (rowsOn.includes(step) ? declared.rows : []);
  const noteOn = (step: Step) => (note?.on.includes(step) ? note.Content : Nothing);

  return {
    SpecifyAmount: {
      Prescreen: Children,
      Alert: Nothing,
      useFields: typeof fields === 'function' ? fields : () => fields,
      AdditionalInfo: noteOn('amount'),
      amountValidationEffect: declared.wholeAmount ? wholeOnly : undefined,
      validatingFields: declared.validatingFields,
      continueButtonText: 'payments:summary',
      ...declared.SpecifyAmount,
    },
    PaymentSummary: {
      ContentWrapper: Children,
      rows: rowsAt('summary'),
      AdditionalFields: Nothing,
      AdditionalInfo: noteOn('summary'),
      redirect: declared.redirect,
      isPageKnown: declared.isPageKnown,
      paidBy: declared.paidBy,
      continueButtonText: 'payments:complete',
      ...declared.PaymentSummary,
    },
    Complete: {
      rows: rowsAt('complete'),
      AdditionalFields: declared.Result ? onSuccess(declared.Result) : Nothing,
      AdditionalInfo: noteOn('complete'),
      isToDisableContainerButton: () => false,
      tellsHowToPay: !!declared.Result,
      successMessage: `payments:${type}_success`,
      errorMessage: `payments:${type}_error`,
      ...declared.Complete,
    },
  };
}

/** An empty declaration creates a direction with the default steps. */
export const createPaymentSystem = ({
  deposit,
  withdrawal,
}: Partial<Record<PaymentType, Declaration>>): PaymentSystem => ({
  deposit: deposit && createSteps('deposit', deposit),
  withdrawal: withdrawal && createSteps('withdrawal', withdrawal),
});

/** A withdrawal whose payee is identified by one field. */
export const paidTo = (field: TextField): Declaration => ({
  fields: [field, saved(field.name)],
  validatingFields: [field.name],
});
