import type { Psp, PspDepositAnswer } from '@/api';
import type { PaymentRedirect } from '@/core/navigation/params';
import type { Extra } from '../fields';
import type { PaymentType } from '../strategies';

/** For tests: one way through the wizard with one method, in the words on the screen. */
export interface Case {
  /** The registry keys that behave like this. */
  keys: string[];
  type: PaymentType;
  /** Tells it from other cases of its keys. */
  about?: string;
  psp?: Partial<Psp>;
  /** The phone number of the person's profile. */
  phone?: string;
  /** Answers by operation, as `{ 'user.psp.nexa.getDepositBanks': […] }`. */
  backend?: Record<string, unknown>;
  /** The details of earlier withdrawals. */
  saved?: Extra[];
  /**
   * What is done, in order, to the fields by their labels: a text is typed, `{ pick }` is chosen from the list.
   * `refused` is the message with which the step must then hold the person back.
   */
  fill?: [label: string, entry: string | { pick: string }, refused?: string][];
  /** The provider's lines of the summary, in order. */
  rows?: [label: string, value: string][];
  /** What the summary says under its total, exactly. */
  underTotal?: string[];
  /** The summary holds the deposit back until a photo is attached, which then travels. */
  proof?: true;
  /** The operation that takes a withdrawal without the mailed code. */
  ownRequest?: string;
  /** The request's `extra`, exactly; `null` where it must have none. */
  extra?: Extra | null;
  answer?: PspDepositAnswer;
  /** The page that the answer opens, exactly; without one the result step must follow. */
  page?: PaymentRedirect;
  /** Words on the result step. */
  shows?: string[];
  /** The address of its QR picture, or `true` for a drawn code. */
  qr?: string | true;
}

export const SAVED = 'Select from saved ones';
export const PAGE = 'https://provider.example/pay?a=1&b=2';
export const loaded: PaymentRedirect = { url: PAGE, redirectType: 'url' };

/** A withdrawal whose payee is one typed field. */
export const paidTo = (keys: string[], label: string, name: string, value = '0012345'): Case => ({
  keys,
  type: 'withdrawal',
  fill: [
    [label, value],
    [label, '', `${label} field is required`],
    [label, value],
  ],
  rows: [[label, value]],
  extra: { [name]: value },
});

/** The deposit exists, and the person is told neither that it went well nor how to pay it. */
export const NOTHING_TO_PAY_BY = {
  about: 'an answer with nothing to pay by',
  answer: {},
  shows: ['Error', 'Please look at your payment history before you try again.'],
};

const ACCOUNT = 'Bank account number';
const TOP_PAYMENT = ['TopPaymentIndonesia', 'TopPaymentPhilippines'];
const LIST = [
  { code: '001', name: 'First' },
  { code: '002', name: 'Second' },
];
const THANACHART = 'Thanachart Bank Public Company Limited (TBANK)';
const NO_BRANCH = { branchCode: 'string', branchName: 'string' };

const way = { name: 'Amara Exchange', params: { email: 'a@b.example', banks: [{ name: 'Harbour' }] } };
const DEPOSITORS = {
  'user.psp.getSingle': {
    params: {
      names: ['amara'],
      nameToInfo: { amara: { fullName: 'Amara Okafor', depositMethods: [way], withdrawalMethods: [way] } },
    },
  },
};

// biome-ignore format: a table
const toDepositor: Case = {
  keys: ['LocalPsp'], type: 'deposit', backend: DEPOSITORS,
  fill: [['Choose Local Depositor', { pick: 'Amara Exchange' }], [ACCOUNT, '12-3', 'Use a combination of numbers and English letters'], [ACCOUNT, '0123']],
  rows: [[ACCOUNT, '0123'], ['Depositor Name', 'Amara Exchange']], extra: { depository: 'amara', bankAccountNumber: '0123' },
};

// biome-ignore format: a table
export const CASES: Case[] = [
  { keys: ['SkrillPaysafe', 'BrimoraInternal'], type: 'deposit' },
  { keys: ['SkrillPaysafe'], type: 'withdrawal' },

  { ...toDepositor, answer: { id: 77 }, shows: ['Attach payment confirmation', '77', 'Amara Okafor'] },
  { ...toDepositor, ...NOTHING_TO_PAY_BY },
  { keys: ['LocalPsp'], type: 'withdrawal', backend: DEPOSITORS, saved: [{ bankName: 'Harbour', bankAccountNumber: '0123', depository: 'another' }],
    fill: [['Choose Local Depositor', { pick: 'Amara Exchange' }], [SAVED, { pick: '0123' }]],
    rows: [[ACCOUNT, '0123'], ['Depositor Name', 'Amara Exchange']], extra: { depository: 'amara', bankName: 'Harbour', bankAccountNumber: '0123' },
    shows: ['Amara Okafor'] },

  { keys: ['EzyWay'], type: 'deposit', psp: { params: { address: PAGE } }, answer: { id: 7, reference: 'r' }, page: { url: PAGE, params: { id: 7, reference: 'r' } } },
  { keys: ['EzyWay'], type: 'withdrawal', fill: [[ACCOUNT, '12 3', 'Symbol disallowed'], [ACCOUNT, '', `${ACCOUNT} field is required`], [ACCOUNT, 'ab01']], rows: [[ACCOUNT, 'ab01']], extra: { bankAccountNumber: 'ab01' } },
  { keys: ['TopPay', 'TopPayWallet'], type: 'deposit', answer: { checkoutUrl: PAGE }, page: { url: PAGE, params: {} } },
  { keys: ['TopPay'], type: 'deposit', about: 'a script for an address', answer: { checkoutUrl: 'javascript:pay()' }, shows: ['Error'] },
  { keys: ['TopPay'], type: 'withdrawal', saved: [{ customerName: 'Ann Lee', customerId: '0123', stray: 'x' }],
    fill: [[SAVED, { pick: '0123' }], ['Customer Name', '', 'Customer Name field is required'], [SAVED, { pick: '0123' }]],
    rows: [['Customer Name', 'Ann Lee'], [ACCOUNT, '0123']], extra: { customerName: 'Ann Lee', customerId: '0123' } },
  paidTo(['TopPayWallet'], 'Phone number', 'customerId'),
  { keys: ['TouchNGo'], type: 'deposit', answer: { uri: PAGE }, page: loaded },
  paidTo(['TouchNGo'], 'Touch `n Go Account number', 'bankAccountNumber'),
  { keys: ['Heropayments'], type: 'deposit', answer: { redirectUrl: PAGE }, page: loaded },
  paidTo(['Heropayments'], 'Address', 'payoutAddress'),
  { keys: ['PerfectMoney'], type: 'deposit', answer: { id: 7 }, page: { url: PAGE, params: { id: 7 } } },
  paidTo(['PerfectMoney'], 'Account', 'account'),
  { keys: ['Match2Pay'], type: 'deposit', answer: { checkoutUrl: PAGE }, page: loaded },
  { ...paidTo(['Match2Pay'], 'Address', 'address'), shows: ['The rest of the gas fee is absorbed by the company'] },

  { keys: TOP_PAYMENT, type: 'deposit', backend: { 'user.psp.toppayment.getDepositMethods': LIST }, fill: [['Payment Method', { pick: 'Second' }]],
    rows: [['Bank code', '002'], ['Bank name', 'Second']], extra: { method: '002' }, answer: { checkoutUrl: PAGE }, page: loaded },
  { keys: TOP_PAYMENT, type: 'withdrawal', backend: { 'user.psp.toppayment.getWithdrawalBanks': LIST },
    fill: [['Bank name', { pick: 'First' }], ['Bank Card', '0123'], ['Account Name', 'Ann']],
    rows: [['Bank code', '001'], ['Bank name', 'First'], ['Account Name', 'Ann'], ['Bank Card', '0123']], extra: { bankCode: '001', bankCard: '0123', accountName: 'Ann' } },

  { keys: ['HappyPay', 'Indo', 'NexaQr', 'One2Pay', 'Qris'], type: 'deposit', ...NOTHING_TO_PAY_BY },
  { keys: ['HappyPay'], type: 'deposit', answer: { qrBase64: 'AAAA' }, qr: 'data:image/png;base64,AAAA' },
  { keys: ['HappyPay'], type: 'withdrawal', about: 'the second row of a code that stands twice',
    fill: [['Name', 'Ann'], ['Bank name', { pick: THANACHART }], [ACCOUNT, '0123']], rows: [['Name', 'Ann'], [ACCOUNT, '0123'], ['Bank name', THANACHART]],
    extra: { name: 'Ann', bankCode: '065', bankAccountName: THANACHART, bankAccountNumber: '0123', ...NO_BRANCH } },
  { keys: ['HappyPay'], type: 'withdrawal', about: 'a saved code that the list lacks', saved: [{ name: 'Bo', bankCode: '999', bankAccountName: 'Gone Bank', bankAccountNumber: '0456' }],
    fill: [['Name', 'Ann'], ['Bank name', { pick: THANACHART }], [SAVED, { pick: '0456' }]], rows: [['Name', 'Ann'], [ACCOUNT, '0456'], ['Bank name', 'Gone Bank']],
    extra: { name: 'Ann', bankCode: '999', bankAccountName: 'Gone Bank', bankAccountNumber: '0456', ...NO_BRANCH } },
  { keys: ['NinePay'], type: 'deposit', answer: { banks: [{ id: 1, name: 'BIDV', qr_code_url: PAGE }, { id: 2, name: 'ACB', qr_code_url: `${PAGE}2` }] }, shows: ['BIDV'], qr: PAGE },
  { keys: ['NinePay'], type: 'withdrawal', saved: [{ bankCode: 'VPBANK', accountNo: '0123' }], fill: [[SAVED, { pick: 'VPBANK' }]],
    rows: [['Bank name', 'VPBANK - Vietnam Prosperity Bank'], [ACCOUNT, '0123']], extra: { bankCode: 'VPBANK', accountNo: '0123' } },
];
