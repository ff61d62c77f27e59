import { BANK_ACCOUNT, type Case, enter, PAGE, PHONE, paidTo, pick, required, SAVED } from './case';
import { korapayNigeria } from './families';

export const bankCards: Case[] = [
  { keys: ['TopPay'], type: 'deposit', response: { checkoutUrl: PAGE }, page: { url: PAGE, params: {} } },
  {
    keys: ['TopPay'],
    type: 'deposit',
    about: 'with a script instead of an address',
    response: { checkoutUrl: 'javascript:pay()' },
    shows: ['Error'],
  },
  {
    keys: ['TopPay'],
    type: 'withdrawal',
    saved: [{ customerName: 'Ann Lee', customerId: '0123', stray: 'x' }],
    fill: [pick(SAVED, '0123'), enter('Customer Name', '', required('Customer Name')), pick(SAVED, '0123')],
    rows: { 'Customer Name': 'Ann Lee', [BANK_ACCOUNT]: '0123' },
    extra: { customerName: 'Ann Lee', customerId: '0123' },
  },

  {
    keys: ['Praxis'],
    type: 'deposit',
    response: { id: 7, redirect_url: PAGE },
    page: { url: PAGE, params: { id: 7, redirect_url: PAGE } },
  },
  paidTo(['Praxis'], PHONE, 'walletLogin'),
  {
    keys: ['XCoinsCard'],
    type: 'deposit',
    fill: [enter(PHONE, '012')],
    underTotal: [PHONE, '012'],
    extra: { phone: '012' },
    response: { url: PAGE, reference: 'r' },
    page: { url: PAGE, params: { ref: 'r' }, method: 'get' },
  },
  {
    keys: ['VirtualPay'],
    type: 'deposit',
    response: { id: 7, url: 'https://other.example' },
    page: { url: PAGE, params: { id: 7, url: 'https://other.example' } },
  },
  ...korapayNigeria(['KorapayNigeriaCard']),
];
