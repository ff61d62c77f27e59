/*
 * Describes the expected wizard runs for e-wallet methods as data and runs nothing itself. Runs
 * that providers share come from builders such as paidTo and ofaPayDeposit, and the others are
 * written out. Deposits mostly end in page, the redirect that the response must open, or in qr or
 * shows on the result step. Spread order matters: a property after a spread replaces the whole
 * earlier value, as rows: {} does after paidTo for CentaurumEgyptInstapay.
 */
import { getDefaultPspCurrency } from '@/ui/constants';
import {
  BANK,
  BANK_ACCOUNT,
  type Case,
  enter,
  format,
  loaded,
  NOTHING_TO_PAY_BY,
  PAGE,
  PHONE,
  PICTURE,
  paidTo,
  pick,
  plainPage,
  required,
  SAVED,
} from './case';
import {
  awePayDeposit,
  awePayWithdrawal,
  ofaPayDeposit,
  ofaPayWithdrawal,
  pg10Deposit,
  pg10ToPakistan,
} from './families';

/**
 * Kept apart from OfaPayIndonesiaQRIS because the withdrawals pick a bank from different lists:
 * these keys expect bank number 133, the Indonesian one UOB.
 */
const OFA_VIETNAM = ['OfaPayVietnamMOMO', 'OfaPayVietnamZalo', 'OfaPayVietnamViettelpay'];
/**
 * The Centaurum deposit response holds only an id. The address that plainPage expects comes from
 * the qrData returned here.
 */
const INSTRUCTIONS = 'user.psp.centaurum.getPaymentInstructions';

/**
 * Common to the GlobxPay cases, each of which adds its own type. An option reads as the account
 * number with the swiftCode in brackets, 0790(XXX), or as the bare number if the account has no
 * swiftCode.
 */
const globxPay = {
  keys: ['GlobxPay'],
  extra: { accountReference: 'W-1' },
  backend: {
    'user.psp.globxpay.userExists': 'existsAndVerified',
    'user.psp.globxpay.getWallets': {
      accounts: [{ accountReference: 'W-1', accountNumber: '0790', swiftCode: 'XXX' }],
    },
  },
  rows: { 'Account reference': 'W-1', 'Account number': '0790' },
};
/**
 * Basis of both currencies in the case with a wallet that has no currency. The JOD entry replaces
 * only pspCurrency, so nothing else tells the two apart.
 */
const dollars = getDefaultPspCurrency(0);

/**
 * Some cases depend on the order of entries. Picking the saved GlobxPay account that no longer
 * exists must undo the choice made before it, so the account is required again. The saved OfaPay
 * bankNo is the number 153, but the request must carry the text '153'. Fawry refuses a phone
 * number with a leading plus.
 */
export const eWallets: Case[] = [
  { keys: ['SkrillPaysafe', 'BrimoraInternal'], type: 'deposit' },
  { keys: ['SkrillPaysafe'], type: 'withdrawal' },
  { keys: ['PerfectMoney'], type: 'deposit', response: { id: 7 }, page: { url: PAGE, params: { id: 7 } } },
  paidTo(['PerfectMoney'], 'Account', 'account'),
  { keys: ['TouchNGo'], type: 'deposit', response: { uri: PAGE }, page: loaded },
  paidTo(['TouchNGo'], 'Touch `n Go Account number', 'bankAccountNumber'),
  {
    keys: ['TopPayWallet'],
    type: 'deposit',
    response: { checkoutUrl: PAGE },
    page: { url: PAGE, params: {} },
  },
  paidTo(['TopPayWallet'], PHONE, 'customerId'),

  ofaPayDeposit(['OfaPayIndonesiaQRIS', ...OFA_VIETNAM]),
  ofaPayWithdrawal(['OfaPayIndonesiaQRIS'], 'UOB', 'Bank UOB'),
  ofaPayWithdrawal(OFA_VIETNAM, '133', 'Saigon – Hanoi Commercial Joint Stock Bank'),
  {
    keys: ['OfaPayVietnamZalo'],
    type: 'withdrawal',
    about: 'with a saved bank number that is not in the list',
    saved: [{ bankNo: 153, bankName: 'Gone', accountNumber: '0123' }],
    fill: [pick(SAVED, '0123')],
    rows: { [BANK]: 'Gone', [BANK_ACCOUNT]: '0123' },
    extra: { bankNo: '153', bankName: 'Gone', accountNumber: '0123' },
  },

  { keys: ['Qris'], type: 'deposit', response: { qrString: 'pay' }, qr: true },
  { keys: ['Qris'], type: 'deposit', ...NOTHING_TO_PAY_BY },
  {
    keys: ['LaFintecaBrazilPicPay'],
    type: 'deposit',
    fill: [enter('Tax ID', 'A1')],
    rows: { 'Tax ID': 'A1' },
    extra: { taxpayer: 'A1' },
    response: { code: 'pay' },
    qr: true,
  },

  { keys: ['Fawry'], type: 'deposit', response: { url: PAGE }, page: loaded },
  {
    keys: ['Fawry'],
    type: 'withdrawal',
    fill: [
      enter('National ID', 'A1'),
      enter(PHONE, '+201001234567', format(PHONE, '20XXXXXXXXXX')),
      enter(PHONE, '201001234567'),
    ],
    rows: { 'National ID': 'A1', [PHONE]: '201001234567' },
    extra: { phone: '201001234567', national_id: 'A1' },
  },
  {
    keys: ['CentaurumEgyptInstapay', 'CentaurumEgyptFawry'],
    type: 'deposit',
    backend: { [INSTRUCTIONS]: { status: 'paymentInstructionsReady', qrData: PAGE } },
    response: { id: 7 },
    page: plainPage,
  },
  { ...paidTo(['CentaurumEgyptInstapay'], 'Wallet ID', 'number'), rows: {} },

  {
    ...pg10Deposit('PG10PakistanWallet'),
    response: { checkout_url: '', checkout_html: 'AAAA' },
    qr: PICTURE,
  },
  { ...pg10Deposit('PG10PakistanWallet'), ...NOTHING_TO_PAY_BY },
  pg10ToPakistan('PG10PakistanWallet'),
  awePayDeposit('AwePayMalaysiaEW', 'ShopeePay EWallet', 'SHP.QR.MY'),
  awePayDeposit('AwePayVietnamMomoEW', 'Momo QR Payment (QR Service)', 'MM.QR.VN'),
  awePayWithdrawal(['AwePayMalaysiaEW'], 'CITI Bank', 'CITI.MY'),
  awePayWithdrawal(['AwePayVietnamMomoEW'], 'Agribank', 'VBARD.VN'),

  {
    ...globxPay,
    type: 'deposit',
    fill: [pick('Account number', '0790(XXX)')],
    response: { id: 7, transId: 'GX-7', referenceTransaction: 'REF-7' },
    shows: ['GX-7', 'REF-7', 'GlobXpay Code'],
  },
  {
    ...globxPay,
    type: 'deposit',
    about: 'with a wallet without a currency, which keeps the previous currency',
    psp: { currencies: { JOD: { ...dollars, pspCurrency: 'JOD' }, USD: dollars } },
    backend: {
      'user.psp.globxpay.userExists': 'existsAndVerified',
      'user.psp.globxpay.getWallets': {
        accounts: [
          { accountReference: 'W-1', accountNumber: '0790' },
          { accountReference: 'W-2', accountNumber: '0791', swiftCode: 'USD' },
        ],
      },
    },
    fill: [pick('Account number', '0791(USD)'), pick('Account number', '0790')],
    response: { id: 7 },
  },
  { ...globxPay, type: 'deposit', fill: [pick('Account number', '0790(XXX)')], ...NOTHING_TO_PAY_BY },
  {
    ...globxPay,
    type: 'withdrawal',
    saved: [{ accountReference: 'gone' }],
    shows: ['W-1'],
    fill: [
      pick('Account number', '0790(XXX)'),
      pick(SAVED, 'gone', required('Account number')),
      pick('Account number', '0790(XXX)'),
    ],
  },
];
