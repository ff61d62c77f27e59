import type { FundsTransaction, TransactionSide } from '@/api';
import type { Handlers } from '../operations';
import { DEMO, newAccount, type Person } from '../people';
import type { World } from '../world';

const FIRST_ACCOUNT_AFTER_MS = 8000;

/** Everybody gets a demo account by and by, without asking for it. */
function openFirstAccount({ user, accounts }: Person, world: World) {
  if (user.preRegistration || user.hasAutoDemoAccountCreated || beingOpened.has(user)) return;
  beingOpened.add(user);
  setTimeout(() => {
    const id = world.nextId();
    accounts.push(
      newAccount({
        id,
        login: 5_900_000 + id,
        name: 'Demo',
        type: 'Standard',
        typeId: 4,
        platform: 'meta5',
        balance: 10_000,
        ...DEMO,
      }),
    );
    user.hasAutoDemoAccountCreated = true;
  }, FIRST_ACCOUNT_AFTER_MS).unref();
}

const beingOpened = new WeakSet<object>();

const kindOf = ({ metaAccountId, pspId }: TransactionSide) =>
  metaAccountId ? 'Meta' : pspId ? 'Psp' : 'Wallet';

/** As the filters name it: "walletToPsp". */
const typeOf = ({ from, to }: FundsTransaction) => `${kindOf(from).toLowerCase()}To${kindOf(to)}`;

/** Trading accounts, wallets and what moved between them. */
export const accounts: Handlers = {
  'user.meta.account.getAll': ({ person, world }) => {
    openFirstAccount(person, world);
    return person.accounts;
  },
  'user.meta.account.getInvestorMetaAccountsInfo': ({ person }) =>
    person.accounts.filter(({ isInvestor }) => isInvestor),
  'user.wallet.getAll': ({ person }) => person.wallets,

  'user.funds.trans.getRange': ({ person, params, body }) => {
    const { types, metaAccountId, walletId, from = '', to = '9999' } = body;
    const skip = Number(params.skip);
    const found = person.transactions.filter(
      (transaction) =>
        types.some((type) => type === typeOf(transaction)) &&
        transaction.createdAt >= from &&
        transaction.createdAt <= to &&
        [transaction.from, transaction.to].some(
          (side) =>
            (!metaAccountId || side.metaAccountId === metaAccountId) &&
            (!walletId || side.walletId === walletId),
        ),
    );
    return { skip, items: found.slice(skip, skip + Number(params.take)), count: found.length };
  },
};
