import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { api, type DepositorMethod, type LocalDepositorInfo } from '@/api';
import { areAwaited, useDebounceValue, useTerms } from '@/core/hooks';
import { getUnitCurrency, isPsp, isStrategy, isWallet } from '@/core/utils';
import { translate } from '@/i18n';
import { Box, QueryView } from '@/ui/kit';
import { LocalDepositorAttachDocument } from '@/ui/sheets';
import { ALL_DIGITS, currencyOf } from '../../amounts';
import { Note } from '../../components/parts';
import { createPaymentSystem, onSuccess, type ResultProps } from '../createPaymentSystem';
import { captions, choice, type Field, inset, matches, type Option, saved, text } from '../fields';
import type { Situation } from '../steps';
import { ClientCard, DepositorCard, DepositorInfoCollapsed } from './cards';

const AMOUNT_DEBOUNCE_MS = 1000;
const EVERY_BANK = 'All banks';
const CHOOSE = 'paymentSystems:localDeposit.choose_local_depositor';
const NOBODY = 'paymentSystems:localDeposit.no_local_depositors_available';
const DEPOSITOR_NAME = 'paymentSystems:localDeposit.depositor_name';

interface Depositor extends Option {
  info: LocalDepositorInfo;
  /** The depositor's first method for the payment's direction. */
  method: DepositorMethod;
}

const isDepositor = (option?: Option): option is Depositor => !!option && 'info' in option;

type Asking = Pick<Situation, 'psp' | 'paymentType' | 'unit' | 'amount'>;

function kindOf({ paymentType, unit }: Asking) {
  if (paymentType === 'withdrawal') return isWallet(unit) ? 'walletToPsp' : 'metaToPsp';
  if (isWallet(unit)) return 'pspToWallet';
  return isStrategy(unit) ? 'pspToInvestor' : 'pspToMeta';
}

/**
 * The available depositors depend on the amount, so the list is refetched once the user has stopped changing the
 * amount.
 */
function useDepositors(situation: Asking) {
  const { psp, paymentType, unit } = situation;
  const amount = useDebounceValue(situation.amount ?? 0, AMOUNT_DEBOUNCE_MS);
  const currency = paymentType === 'deposit' ? currencyOf(psp).pspCurrency : getUnitCurrency(unit);
  const args = [psp.id, kindOf(situation), amount, currency] as const;
  const options = useTerms();
  const query = api.user.psp.useGetSingleQuery(...args, {
    query: { ...options, queryKey: args, placeholderData: keepPreviousData },
  });
  const { data, isStale, isError, error, refetch } = query;

  const depositors = (data?.params?.names ?? []).flatMap((code): Depositor[] => {
    const info = data?.params.nameToInfo?.[code];
    const method = info?.[`${paymentType}Methods`]?.[0];
    return info && method ? [{ code, name: method.name, info, method }] : [];
  });
  return {
    list: { data: data && depositors, isStale, isError, error, refetch },
    isOutdated: query.isPlaceholderData || amount !== (situation.amount ?? 0),
  };
}

function useFields(situation: Situation): Field[] {
  const { list, isOutdated } = useDepositors(situation);
  const chosen = list.data?.find(({ code }) => code === situation.values.depository);

  const isAwaited = isOutdated || areAwaited(list);
  const hasNobody = !isAwaited && list.data?.length === 0;
  const depositor = choice('depository', { label: CHOOSE, placeholder: CHOOSE }, list, {
    requiredLabel: DEPOSITOR_NAME,
    disabled: hasNobody,
    isOutdated: isAwaited,
    unlisted: 'missing',
    empties: ['bankName'],
    terms: ({ info }) => ({ rates: info.rates }),
    rows: ({ name }) => [{ label: translate(DEPOSITOR_NAME), value: name }],
  });
  // Until an amount is entered, an empty list says nothing about the depositors.
  const nobody = inset(hasNobody && !!situation.amount && <Note>{translate(NOBODY)}</Note>);
  const account = text('bankAccountNumber', captions('bankAccountNumber'), {
    rules: [matches(/^[a-zA-Z0-9]+$/, 'common:forms.errors.numbers_letters_combination')],
    judgesEmptied: true,
  });
  const details = inset(
    chosen && <DepositorInfoCollapsed fullName={chosen.info.fullName} method={chosen.method} />,
  );
  if (situation.paymentType === 'deposit') return [depositor, nobody, account, details];

  const banks = (chosen?.method.params.banks ?? []).map(({ name }) => ({ code: name, name }));
  const paysToAnyBank = banks.some(({ name }) => name === EVERY_BANK);
  return [
    depositor,
    nobody,
    choice('bankName', captions('bank'), banks, {
      disabled: !chosen,
      unlisted: chosen && !paysToAnyBank ? 'missing' : undefined,
    }),
    account,
    saved('bankAccountNumber', {
      fills: ['bankName', 'bankAccountNumber'],
      filter: ({ bankName }) => banks.some(({ name }) => name === bankName || name === EVERY_BANK),
    }),
    details,
  ];
}

/**
 * Only an explicit `false` hides the control. A slow or failed request must not prevent the user from proving a
 * payment.
 */
function ProofOfDeposit({ transId }: { transId: number }) {
  const { data: canCreate } = api.user.ld.payment.confirmation.useCanCreateQuery(transId, {
    // Never refetched: after the proof is sent the response would be `false`, but the control must stay and show
    // "Sent".
    query: { queryKey: [transId], staleTime: 'static' },
  });
  return canCreate !== false && <LocalDepositorAttachDocument transId={transId} isQd={false} />;
}

/**
 * The user sends the money outside of the app, so the details are read anew before they are shown. After that they stay
 * on screen, also while the user returns from the bank's app and they are read again.
 */
function LatestDepositor({ chosen, ...asking }: Asking & { chosen: Depositor }) {
  const { list } = useDepositors(asking);
  const [isRead, setIsRead] = useState(false);
  if (!areAwaited(list) && !isRead) setIsRead(true);

  // A depositor who has enough to do leaves the list. The user may already be paying into the account seen last.
  const [{ info, method }, setLatest] = useState(chosen);
  const listed = list.data?.find(({ code }) => code === chosen.code);
  if (listed && listed.info !== info) setLatest(listed);

  return (
    <QueryView query={{ ...list, data: isRead || undefined }}>
      {() => <DepositorCard fullName={info.fullName} method={method} />}
    </QueryView>
  );
}

/** The details that the user and the depositor need to settle the payment with each other. */
function Contacts({
  paymentType,
  paymentMethod,
  unit,
  response: { id },
  formData,
  paymentData,
  chosen: { depository },
}: ResultProps) {
  const isDeposit = paymentType === 'deposit';
  return (
    <Box gap="s20">
      {isDeposit && id !== undefined && <ProofOfDeposit transId={id} />}
      <ClientCard
        transactionId={id}
        amount={isDeposit ? formData.amountFrom : paymentData.netAmount}
        currency={formData.pspCurrency}
        maxFractionDigits={isDeposit ? ALL_DIGITS : undefined}
      />
      {isDepositor(depository) && isPsp(paymentMethod) && (
        <LatestDepositor
          chosen={depository}
          psp={paymentMethod}
          paymentType={paymentType}
          unit={unit}
          amount={formData.amountFrom}
        />
      )}
    </Box>
  );
}

const both = { fields: useFields, rows: ['bankAccountNumber', 'depository'], rowsOn: ['summary'] } as const;

/**
 * Payments through local depositors: people with accounts at local banks, who accept and pay out money for the
 * broker.
 */
export const LocalPsp = createPaymentSystem({
  deposit: {
    ...both,
    // The depositor identifies the payment by this id.
    paidBy: ({ id }) => id,
    Complete: {
      AdditionalInfo: onSuccess(Contacts),
      tellsHowToPay: true,
      successMessage: 'paymentSystems:localDeposit.success_deposit',
    },
  },
  withdrawal: {
    ...both,
    validatingFields: ['bankName', 'bankAccountNumber'],
    Complete: {
      AdditionalInfo: onSuccess(Contacts),
      successMessage: 'paymentSystems:localDeposit.success_withdrawal',
    },
  },
});
