/*
 * Describes two deposits and one withdrawal through a provider that offers named depositors, as
 * data: canned backend replies, fields to fill in, and expected results. The deposits share one
 * base object that each spreads and extends, while the withdrawal starts from a saved account
 * whose depositor differs from the one picked.
 */
import { BANK_ACCOUNT, type Case, enter, NOTHING_TO_PAY_BY, pick, SAVED } from './case';

const method = {
  name: 'Amara Exchange',
  params: { email: 'a@b.example', banks: [{ name: 'Harbour' }], greetingMessagePlainText: 'Pay to 0099' },
};
/**
 * The key 'amara' is what extra sends as depository, while the picked label comes from the
 * method's name.
 */
const backend = {
  'user.psp.getSingle': {
    params: {
      names: ['amara'],
      nameToInfo: {
        amara: { fullName: 'Amara Okafor', depositMethods: [method], withdrawalMethods: [method] },
      },
    },
  },
};

/**
 * '12-3' must be refused before '0123' replaces it.
 */
const deposit: Case = {
  keys: ['LocalPsp'],
  type: 'deposit',
  backend,
  fill: [
    pick('Choose Local Depositor', 'Amara Exchange'),
    enter(BANK_ACCOUNT, '12-3', 'Use a combination of numbers and English letters'),
    enter(BANK_ACCOUNT, '0123'),
  ],
  rows: { [BANK_ACCOUNT]: '0123', 'Depositor Name': 'Amara Exchange' },
  extra: { depository: 'amara', bankAccountNumber: '0123' },
};

export const localDepositors: Case[] = [
  {
    ...deposit,
    response: { id: 77 },
    shows: ['Attach payment confirmation', '77', 'Amara Okafor'],
    selectable: ['Pay to 0099'],
  },
  { ...deposit, ...NOTHING_TO_PAY_BY },
  {
    keys: ['LocalPsp'],
    type: 'withdrawal',
    backend,
    saved: [{ bankName: 'Harbour', bankAccountNumber: '0123', depository: 'another' }],
    fill: [pick('Choose Local Depositor', 'Amara Exchange'), pick(SAVED, '0123')],
    rows: { [BANK_ACCOUNT]: '0123', 'Depositor Name': 'Amara Exchange' },
    extra: { depository: 'amara', bankName: 'Harbour', bankAccountNumber: '0123' },
    shows: ['Amara Okafor'],
  },
];
