import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, type FunctionComponent, type ReactNode, useCallback, useRef } from 'react';
import type { PspDepositAnswer } from '@/api';
import { eventBus } from '@/core/utils';
import { translate } from '@/i18n';
import type { Field } from './fields';
import type {
  AmountProps,
  CompleteProps,
  PaymentSummaryScreenStrategy,
  PaymentSystem,
  PaymentSystemMethod,
  PaymentType,
  Redirect,
  Situation,
} from './strategies';

type Step = 'amount' | 'summary' | 'complete';

export type ResultProps = CompleteProps & { answer: PspDepositAnswer };

/** One direction of a provider. The steps' own slots are for what the rest cannot say. */
export interface Declaration extends Slots {
  /** A list, or a hook where the list hangs on the method, the person, the backend or other fields. */
  fields?: readonly Field[] | ((situation: Situation) => readonly Field[]);
  /** The fields that are repeated after the amount step, in that order; all unless given. */
  rows?: readonly string[];
  /** Where they are repeated: on the summary and, for a withdrawal, on the result too, unless given. */
  rowsOn?: readonly Exclude<Step, 'amount'>[];
  validatingFields?: readonly string[];
  /** Only whole amounts are taken. */
  wholeAmount?: boolean;
  redirect?: Redirect;
  isPageKnown?: PaymentSummaryScreenStrategy['isPageKnown'];
  /** What the result step shows of an answer for the person to pay with, as a QR code. */
  Result?: ComponentType<ResultProps>;
  /** What that needs of the answer. */
  paidBy?: PaymentSummaryScreenStrategy['paidBy'];
  /** Stands beside the total on the steps named. */
  note?: { Content: FunctionComponent<AmountProps>; on: readonly Step[] };
}

type Slots = { [Name in keyof PaymentSystemMethod]?: Partial<PaymentSystemMethod[Name]> };

const Nothing = () => null;
const Children = ({ children }: { children: ReactNode }) => children;

const wholeOnly = (amount: number) =>
  Number.isInteger(amount) ? undefined : translate('payments:field_errors.amount_must_be_integer');

/** Makes a slot of the result step of something that shows an answer. */
export const onSuccess = (Result: ComponentType<ResultProps>) => (props: CompleteProps) =>
  props.responseData.status === 'success' && <Result {...props} answer={props.responseData.data ?? {}} />;

function createMethod(type: PaymentType, declared: Declaration): PaymentSystemMethod {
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

/** An empty declaration gives a direction with the plain steps. */
export const createPaymentSystem = ({
  deposit,
  withdrawal,
}: Partial<Record<PaymentType, Declaration>>): PaymentSystem => ({
  deposit: deposit && createMethod('deposit', deposit),
  withdrawal: withdrawal && createMethod('withdrawal', withdrawal),
});

const CONTINUE = 'pspContinueClick';

/** The `customContinueHandler` of a provider whose own part of the summary starts the request. */
export const announceContinue = () => eventBus.emit(CONTINUE);

/** That part's one listener. A wizard that lies under another one does not hear the press. */
export function useContinuePress(onPress: () => void): void {
  const latest = useRef(onPress);
  latest.current = onPress;
  useFocusEffect(useCallback(() => eventBus.on(CONTINUE, () => latest.current()), []));
}
