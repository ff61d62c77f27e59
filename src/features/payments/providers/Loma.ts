import { api, type LomaBank } from '@/api';
import { translate } from '@/i18n';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, saved, text } from './fields';
import { opens } from './redirects';
import { parseSavedDetails } from './savedDetails';
import type { Situation } from './steps';

const toOptions = (banks: LomaBank[]) =>
  banks.map((bank) => ({ code: String(bank.id), name: { en: bank.nameEn, th: bank.nameTh }, bank }));

const bankRows = ({ code, nameTh, nameEn }: LomaBank) => [
  { label: translate('paymentSystems:bank_code.label'), value: code },
  { label: translate('paymentSystems:loma.bankNameTh.label'), value: nameTh },
  { label: translate('paymentSystems:loma.bankNameEn.label'), value: nameEn },
];

function useAccountFields({ psp }: Situation) {
  const banks = api.user.psp.loma.useGetBanksQuery(psp.id, {
    query: { queryKey: [psp.id], select: toOptions },
  });
  const keyboard = 'email-address';
  return [
    choice('bankId', captions('bank'), banks, {
      unlisted: 'missing',
      rows: ({ option }) => (option ? bankRows(option.bank) : []),
    }),
    text('bankAccountName', captions('loma.bankAccountNameTh'), { keyboard }),
    text('bankAccountNameEn', captions('loma.bankAccountNameEn'), { keyboard }),
    text('bankAccountNumber', captions('bankAccountNumber'), { keyboard }),
  ];
}

function useDepositFields(situation: Situation) {
  const { id } = situation.psp;
  // Always refetched, because the last deposit may have added an account.
  const { data = [], isLoading } = api.user.psp.loma.useGetUserBankAccountsQuery(id, {
    query: { queryKey: [id], staleTime: 0, select: parseSavedDetails },
  });
  return [
    saved('bankAccountNumber', {
      records: data,
      disabled: isLoading,
      getLabel: ({ bankAccountName, bankAccountNumber }) => `${bankAccountName ?? ''}  ${bankAccountNumber}`,
    }),
    ...useAccountFields(situation),
  ];
}

const useWithdrawalFields = (situation: Situation) => [
  ...useAccountFields(situation),
  saved('bankAccountNumber'),
];

export const Loma = createPaymentSystem({
  deposit: { fields: useDepositFields, redirect: opens('paymentLink') },
  withdrawal: {
    fields: useWithdrawalFields,
    validatingFields: ['bankId', 'bankAccountNumber', 'bankAccountName'],
  },
});
