/*
 * Describes the expected wizard runs for crypto methods as plain data: a deposit pairs a response
 * with the exact page it must open, and a withdrawal types one payee field through paidTo and
 * expects it in extra.
 */
import { type Case, loaded, PAGE, paidTo, uncached } from './case';

export const crypto: Case[] = [
  { keys: ['Match2Pay'], type: 'deposit', response: { checkoutUrl: PAGE }, page: loaded },
  {
    ...paidTo(['Match2Pay'], 'Address', 'address'),
    shows: ['The rest of the gas fee is absorbed by the company'],
  },
  { keys: ['Heropayments'], type: 'deposit', response: { redirectUrl: PAGE }, page: loaded },
  paidTo(['Heropayments'], 'Address', 'payoutAddress'),
  {
    keys: ['XCoins'],
    type: 'deposit',
    response: { url: PAGE, reference: 'r' },
    page: { url: PAGE, params: {}, method: 'get' },
  },
  paidTo(['XCoins'], 'Address', 'walletAddress', '0xAb'),
  { keys: ['Bvnk'], type: 'deposit', response: { redirectUrl: PAGE }, page: uncached },
  paidTo(['Bvnk'], 'Address', 'address'),
];
