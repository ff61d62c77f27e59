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
])('when the first account has %j, a programme without a currency takes account %d', (flaw, id) => {
  // The rule reads no more of an account.
  const accounts = [
    { ...FIT, ...flaw, id: 1 },
    { ...FIT, id: 2 },
  ] as MetaAccount[];
  const programme = { metaAccountTypeIds: [1] };
  expect(accountForBonus(programme, accounts).account?.id).toBe(id);
  // Alone, it is blamed on the trading server only where that is the flaw.
  expect(accountForBonus(programme, accounts.slice(0, 1)).isServerOff).toBe('metaServerEnabled' in flaw);
});
