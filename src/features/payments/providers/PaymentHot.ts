import { api, type PaymentHotBank } from '@/api';
import { translate } from '@/i18n';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, saved, text } from './fields';
import { opens } from './redirects';
import type { Situation } from './steps';

const asOptions = (banks: PaymentHotBank[]) =>
  banks.map(({ bankId, ...bank }) => ({ ...bank, code: String(bankId) }));

function useFields({ values }: Situation) {
  const banks = api.user.psp.paymenthot.useGetBankListQuery({ query: { select: asOptions } });
  return [
    choice('bankId', captions('bank'), banks, {
      sends: { binCode: (bank) => bank.binCode },
      rows: ({ code, name, option }) => [
        { label: translate('paymentSystems:bank.label'), value: option ? `${name} (${code})` : code },
        {
          label: translate('paymentSystems:bank_code.label'),
          value: option?.binCode ?? String(values.binCode),
        },
      ],
    }),
    text('bankRefNumber', captions('bankAccountNumber')),
    saved('bankId'),
  ];
}

export const PaymentHot = createPaymentSystem({
  deposit: {
    redirect: opens(({ result }) => result?.redirectUrl, {
      allowFileDownloadInterception: true,
      webviewOptions: { sharedCookiesEnabled: true, cacheEnabled: false },
    }),
  },
  withdrawal: { fields: useFields, validatingFields: ['bankRefNumber'] },
});
