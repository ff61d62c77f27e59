import { api } from '@/api';
import { translate } from '@/i18n';
import { createPaymentSystem, type Declaration } from './createPaymentSystem';
import { captions, choice, codeAndListedName, type Rule, saved, text } from './fields';
import { paidByCode } from './QrPanel';
import { opens } from './redirects';
import type { Situation } from './steps';

const SHORTEST_ACCOUNT = 10;

const longEnough: Rule = (typed) =>
  typed.length < SHORTEST_ACCOUNT
    ? translate('common:forms.errors.min_characters', { count: SHORTEST_ACCOUNT })
    : undefined;

const rows = codeAndListedName('paymentSystems:bank_code.label', 'paymentSystems:bank.label');

function useDepositFields({ psp }: Situation) {
  const banks = api.user.psp.nexa.useGetDepositBanksQuery(psp.id, { query: { queryKey: [psp.id] } });
  return [
    choice('fromBank', captions('bank'), banks, { rows }),
    text('fromAccount', captions('account'), { keyboard: 'email-address', rules: [longEnough] }),
  ];
}

function useWithdrawalFields({ psp }: Situation) {
  const banks = api.user.psp.nexa.useGetWithdrawalBanksQuery(psp.id, { query: { queryKey: [psp.id] } });
  return [
    choice('toBanking', captions('bank'), banks, { rows }),
    text('account', captions('account'), { keyboard: 'email-address' }),
    saved('account'),
  ];
}

const withdrawal: Declaration = {
  fields: useWithdrawalFields,
  rowsOn: ['summary'],
  validatingFields: ['toBanking', 'account'],
};

export const NexaBankTransfer = createPaymentSystem({
  deposit: { fields: useDepositFields, redirect: opens('redirectUrl') },
  withdrawal,
});

export const NexaQr = createPaymentSystem({
  deposit: paidByCode(({ qrImageUrl }) => ({ address: qrImageUrl })),
  withdrawal,
});
