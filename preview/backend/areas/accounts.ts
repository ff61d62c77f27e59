import type { Handlers } from '../operations';

/** Trading accounts and wallets. */
export const accounts: Handlers = {
  'user.meta.account.getAll': ({ person }) => person.accounts,
  'user.meta.account.getInvestorMetaAccountsInfo': () => [],
  'user.wallet.getAll': ({ person }) => person.wallets,
};
