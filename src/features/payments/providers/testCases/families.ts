/** Cases of providers that have methods in several categories. */
import {
  BANK,
  BANK_ACCOUNT,
  type Case,
  enter,
  enterAll,
  loaded,
  PAGE,
  pick,
  required,
  SAVED,
  uncached,
} from './case';

/**
 * Also the basis of the OfaPay deposits that ask for a bank first, which add fill, rows and extra
 * to it.
 */
export const ofaPayDeposit = (keys: string[]): Case => ({
  keys,
  type: 'deposit',
  response: { redirectUrl: PAGE },
  page: uncached,
});

/**
 * Choosing a bank must clear an account number typed before it: after the 9, the step asks for the
 * number again until 0123 is entered.
 */
export const ofaPayWithdrawal = (keys: string[], bankNo: string, bankName: string): Case => ({
  keys,
  type: 'withdrawal',
  fill: [enter(BANK_ACCOUNT, '9'), pick(BANK, bankName, required(BANK_ACCOUNT)), enter(BANK_ACCOUNT, '0123')],
  rows: { [BANK]: bankName, [BANK_ACCOUNT]: '0123' },
  extra: { bankNo, bankName, accountNumber: '0123' },
});

/**
 * Returns a list, so callers spread it. The saved details hold only the code 044, which the
 * summary must show as the bank's name.
 */
export const korapayNigeria = (keys: string[]): Case[] => [
  { keys, type: 'deposit', response: { checkout_url: PAGE }, page: loaded },
  {
    keys,
    type: 'withdrawal',
    saved: [{ bank: '044', account: '0123' }],
    fill: [pick(SAVED, '0123')],
    rows: { Account: '0123', [BANK]: 'Access Bank Nigeria' },
    extra: { bank: '044', account: '0123' },
  },
];

/**
 * Contains tags, quotes and an ampersand, so escaping it anywhere on the way to the page would
 * break the exact match.
 */
const HTML = '<p>"Pay" & go</p>';

/**
 * The summary shows the bank's name, while the request carries only its code.
 */
export const awePayDeposit = (key: string, name: string, bankCode: string): Case => ({
  keys: [key],
  type: 'deposit',
  fill: [pick(BANK, name)],
  rows: { [BANK]: name },
  extra: { bankCode },
  response: { html: HTML },
  page: { url: '', customFormHtml: HTML },
});

const AWEPAY_PAYEE = {
  accountName: 'Ann',
  accountNumber: '0123',
  bankCity: 'Port',
  bankProvince: 'North',
  bankBranch: 'Main',
};

/**
 * The saved code GONE is not in the bank list, so the step still asks for a bank after the saved
 * details are picked. The other saved fields must survive the new choice.
 */
export const awePayWithdrawal = (keys: string[], name: string, bankCode: string): Case => ({
  keys,
  type: 'withdrawal',
  saved: [{ ...AWEPAY_PAYEE, bankCode: 'GONE' }],
  fill: [pick(SAVED, '0123', required('Bank code')), pick(BANK, name)],
  rows: {
    'Account Name': 'Ann',
    [BANK_ACCOUNT]: '0123',
    [BANK]: name,
    'Bank code': bankCode,
    'Bank city': 'Port',
    'Bank province': 'North',
    'Bank branch': 'Main',
  },
  extra: { ...AWEPAY_PAYEE, bankCode },
});

/** PG10 asks for the payer's postcode and state. Some of its methods ask for one more field. */
export function pg10Deposit(key: string, label?: string, name = '', value = ''): Case {
  // The same object is typed and then expected on the summary, so its key order sets both orders.
  // Without label, the spread adds nothing and two fields remain.
  const rows = { Postcode: '0400', State: 'Goa', ...(label && { [label]: value }) };
  // A caller that passes label must pass name too, since it becomes the key in the request.
  const extra = { postcode: '0400', state: 'Goa', ...(label && { [name]: value }) };
  return { keys: [key], type: 'deposit', fill: enterAll(rows), rows, extra };
}

/**
 * The saved processor code PK999 is not in the list, so it must undo the choice of HBL. The saved
 * wallet number 0300123456 has 10 digits, which KEENU Bank refuses; 03001234567 has the 11 it
 * wants.
 */
export const pg10ToPakistan = (key: string): Case => ({
  keys: [key],
  type: 'withdrawal',
  saved: [
    {
      account_holder_name: 'Ann',
      account_number: '0123',
      bank_code: '0300123456',
      processor_bankcode: 'PK999',
    },
  ],
  fill: [
    pick('Processor Bank Code', 'HBL'),
    pick(SAVED, '0123', required('Processor Bank Code')),
    pick('Processor Bank Code', 'KEENU Bank', "Wallet number must be exactly 11 digits and start with '03'."),
    enter('Wallet Number', '03001234567'),
  ],
  rows: {
    Name: 'Ann',
    Account: '0123',
    'Wallet Number': '03001234567',
    'Processor Bank Code': 'PK039',
    'Processor Bank Name': 'KEENU Bank',
  },
  extra: {
    account_holder_name: 'Ann',
    account_number: '0123',
    bank_code: '03001234567',
    processor_bankcode: 'PK039',
  },
});
