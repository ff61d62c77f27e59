import type { CategoryName, Method, MethodRow } from '../method';
import { bankCards } from './bankCards';
import { crypto } from './crypto';
import { eWallets } from './eWallets';
import { localBanks } from './localBanks';
import { localDepositors } from './localDepositors';
import { mobileMoney } from './mobileMoney';

const inCategory = (category: CategoryName, rows: MethodRow[]) =>
  rows.map(
    ([type, displayName, currency, deposit, own]): Method => ({
      type,
      displayName,
      category,
      currency,
      deposit,
      ...own,
    }),
  );

/**
 * There is one file for each category that the app shows. The app lists the methods of a category in the order of its
 * file.
 */
export const METHODS = [
  ...inCategory('Bank cards', bankCards),
  ...inCategory('Local banks', localBanks),
  ...inCategory('E-wallets', eWallets),
  ...inCategory('Mobile money', mobileMoney),
  ...inCategory('Crypto', crypto),
  ...inCategory('Local depositors', localDepositors),
];
