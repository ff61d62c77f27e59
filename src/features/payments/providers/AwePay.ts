import { translate } from '@/i18n';
import { getDepositBanks, getWithdrawalBanks } from './banks/awePay';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, saved, text } from './fields';
import { showsHtml } from './redirects';

export const AwePay = createPaymentSystem({
  deposit: {
    fields: ({ psp }) => [choice('bankCode', captions('bank'), getDepositBanks(psp.type))],
    redirect: showsHtml('html'),
  },
  withdrawal: {
    fields: ({ psp }) => [
      text('accountName', captions('account_name')),
      text('accountNumber', captions('bankAccountNumber')),
      choice('bankCode', captions('bank'), getWithdrawalBanks(psp.type), {
        requiredLabel: 'paymentSystems:bank_code.label',
        unlisted: 'missing',
        rows: ({ code, name }) => [
          { label: translate('paymentSystems:bank.label'), value: name },
          { label: translate('paymentSystems:bank_code.label'), value: code },
        ],
      }),
      text('bankCity', captions('bank_city')),
      text('bankProvince', captions('bank_province')),
      text('bankBranch', captions('bank_branch')),
      saved('accountNumber'),
    ],
    validatingFields: ['accountName', 'accountNumber', 'bankCode', 'bankCity', 'bankProvince'],
  },
});
