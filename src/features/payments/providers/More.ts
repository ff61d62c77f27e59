import { api, type MoreBranch } from '@/api';
import { API_URL } from '@/core/utils';
import { translate } from '@/i18n';
import { createPaymentSystem, type Declaration } from './createPaymentSystem';
import { captions, choice, type Field, matches, plainOptions, saved, text } from './fields';
import { opens } from './redirects';
import type { Situation } from './steps';

/** The user pays on a page of our own backend. */
const moreDeposit: Declaration = {
  wholeAmount: true,
  redirect: opens(({ id, publicKey }, { name }) => {
    if (!id || !publicKey) return undefined;
    const query = Object.entries({ name, transactionId: id, publicKey })
      .map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
      .join('&');
    return `${API_URL}/payment-processing/more?${query}`;
  }),
};

const account = text('bankAccount', captions('bankAccountNumber'), { keyboard: 'email-address' });
const accountType = choice('bankAccType', captions('more.bankAccType'), plainOptions(['CTA', 'AHO']));
const bankDocument = text('bankDocument', captions('more.bankDocument'), { keyboard: 'email-address' });
const documentNumber = text('number', captions('ebanx.document_number'));
const documentType = text('type', captions('more.type'), {
  keyboard: 'number-pad',
  rules: [matches(/^\d{1,15}$/, 'common:forms.errors.symbol_disallowed')],
  convert: Number,
  show: (typed) => String(Number(typed) || ''),
});
const issueCountry = text('issueCountry', captions('more.issueCountry'));
const city = text('city', { label: 'kyc:cityInput.label', placeholder: 'kyc:cityInput.placeholder' });
const street = text('streetAndNumber', captions('more.streetAndNumber'));

const toOptions = (branches: MoreBranch[]) =>
  branches.map(({ branchId, branchName }) => ({ code: String(branchId), name: branchName }));

interface Country extends Pick<Declaration, 'wholeAmount' | 'rows'> {
  /** The fields that follow the branch. */
  asks: Field[];
  savedWaitsForList?: boolean;
}

function useFields({ asks, savedWaitsForList }: Country, { psp }: Situation) {
  const branches = api.user.psp.more.useGetBranchesQuery(psp.id, {
    query: { queryKey: [psp.id], select: toOptions },
  });
  return [
    choice('branchId', captions('bank'), branches, {
      rows: ({ name, option }) =>
        option ? [{ label: translate('paymentSystems:bank.label'), value: name }] : [],
    }),
    ...asks,
    saved('bankAccount', { disabled: savedWaitsForList && branches.isLoading }),
  ];
}

const more = (country: Country) =>
  createPaymentSystem({
    deposit: moreDeposit,
    withdrawal: {
      fields: useFields.bind(null, country),
      rows: country.rows,
      wholeAmount: country.wholeAmount,
      validatingFields: ['bankAccount', 'branchId'],
    },
  });

const More = more({ asks: [account] });

const MoreArgentinaBrazil = more({
  asks: [accountType, account, bankDocument],
  rows: ['branchId', 'bankAccount', 'bankAccType', 'bankDocument'],
  wholeAmount: true,
});

const chileColombia = [{ ...account, keyboard: undefined }, accountType, documentNumber];

export const moreSystems = {
  MoreEcuador: More,
  MoreDominicanRepublic: More,
  MoreGuatemala: More,
  MoreHonduras: More,
  MoreArgentina: MoreArgentinaBrazil,
  MoreBrazil: MoreArgentinaBrazil,
  MoreChile: more({ asks: chileColombia }),
  MoreColombia: more({ asks: chileColombia, savedWaitsForList: true }),
  MoreMexico: more({ asks: [account, street] }),
  MorePeru: more({ asks: [account, documentNumber, documentType, city, street] }),
  MoreUruguay: more({
    asks: [account, accountType, documentNumber, documentType, issueCountry, city, street],
  }),
};
