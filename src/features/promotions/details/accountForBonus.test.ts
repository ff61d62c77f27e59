import type { MetaAccount } from '@/api';
import { accountForBonus } from './accountForBonus';

const FIT = { isDemo: false, isDepositAllowed: true, metaServerEnabled: true, currency: 'USD', typeId: 1 };

it.each([
  [{}, 1],
  [{ isDemo: true }, 2],
  [{ isDepositAllowed: false }, 2],
  [{ metaServerEnabled: false }, 2],
  [{ currency: 'EUR' }, 2],
  [{ typeId: 3 }, 2],
])('if the first account has %j, a programme without a currency selects account %d', (flaw, id) => {
  // The rule reads only these fields of an account.
  const accounts = [
    { ...FIT, ...flaw, id: 1 },
    { ...FIT, id: 2 },
  ] as MetaAccount[];
  const programme = { metaAccountTypeIds: [1] };
  expect(accountForBonus(programme, accounts).account?.id).toBe(id);
  // If the flawed account is the only one, `isServerOff` is `true` only if the trade server is the flaw.
  expect(accountForBonus(programme, accounts.slice(0, 1)).isServerOff).toBe('metaServerEnabled' in flaw);
});
