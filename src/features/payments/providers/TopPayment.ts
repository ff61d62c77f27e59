import { api } from '@/api';
import { translate } from '@/i18n';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, type Row, saved, text } from './fields';
import { opens } from './redirects';
import type { Situation } from './steps';

const codeAndName = ({ code, name }: { code: string; name: string }): Row[] => [
  { label: translate('paymentSystems:bank_code.label'), value: code },
  { label: translate('paymentSystems:bank.label'), value: name },
];

function useDepositFields({ psp }: Situation) {
  const methods = api.user.psp.toppayment.useGetDepositMethodsQuery(psp.id, {
    query: { queryKey: [psp.id] },
  });
  return [choice('method', captions('topPayment.method'), methods, { rows: codeAndName })];
}

function useWithdrawalFields({ psp }: Situation) {
  const banks = api.user.psp.toppayment.useGetWithdrawalBanksQuery(psp.id, { query: { queryKey: [psp.id] } });
  return [
    choice('bankCode', captions('bank'), banks, { rows: codeAndName }),
    text('bankCard', captions('topPayment.bankCard'), { keyboard: 'email-address' }),
    text('accountName', captions('account_name'), { keyboard: 'email-address' }),
    saved('bankCode'),
  ];
}

export const TopPayment = createPaymentSystem({
  deposit: { fields: useDepositFields, redirect: opens('checkoutUrl') },
  withdrawal: {
    fields: useWithdrawalFields,
    rows: ['bankCode', 'accountName', 'bankCard'],
    validatingFields: ['bankCode'],
  },
});
