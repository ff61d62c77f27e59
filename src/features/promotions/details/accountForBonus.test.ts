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
  expect(accountForBonus({ metaAccountTypeIds: [1] }, accounts)?.id).toBe(id);
});
