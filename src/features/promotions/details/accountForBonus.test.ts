import type { MetaAccount, MetaAccountType } from '@/api';
import { accountForBonus, typesForBonus } from './accountForBonus';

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

it('names the suitable account types, also beside one whose currencies are missing', () => {
  // The rule reads only these fields of an account type.
  const types = [
    { id: 1, displayName: 'Micro', platform: 'meta4' },
    { id: 1, displayName: 'Standard', platform: 'meta5', currencies: [{ currency: 'USD' }] },
  ] as MetaAccountType[];
  expect(typesForBonus({ metaAccountTypeIds: [1] }, types)).toBe('Standard MT5 USD');
});
