import { type Area, pageOf, perPerson } from '../area';
import { historyOf } from '../ledger';
import { addAccount, DEMO, type Person } from '../people';
import { VERA } from '../startingPeople';
import { recentTransactions } from '../transactions';

const firstAccountOf = perPerson(() => ({ isOrdered: false }));

/** Opens a demo account for a new person a short while after the first request for the account list. */
function openFirstAccount(person: Person) {
  const { user, world } = person;
  const first = firstAccountOf(person);
  if (user.preRegistration || user.hasAutoDemoAccountCreated || first.isOrdered) return;
  first.isOrdered = true;
  world.later(() => {
    addAccount(person, { ...DEMO, name: 'Demo', typeId: 4, balance: 10_000 });
    user.hasAutoDemoAccountCreated = true;
  });
}

/** Trading accounts, wallets and the history of money movements. */
export const accounts: Area = {
  handlers: {
    'user.meta.account.getAll': ({ person }) => {
      openFirstAccount(person);
      return person.accounts;
    },
    'user.meta.account.getInvestorMetaAccountsInfo': ({ person }) =>
      person.accounts.filter(({ isInvestor }) => isInvestor),
    'user.wallet.getAll': ({ person }) => person.wallets,
    'user.funds.trans.getRange': ({ person, params, body }) => pageOf(historyOf(person, body), params),
  },

  seed(world) {
    world.person(VERA).transactions.push(...recentTransactions());
  },
};
