import type { FinancialUnit } from '@/core/utils';
import { menuOf } from './menuOf';

const account = { isDemo: false, isBonus: false, metaServerEnabled: true };
const wallet = { availableInUsd: 1 };
const OWN = 'edit, paymentHistory, tradesHistory, changePassword, delete';

it.each([
  [account, 'deposit, withdrawal, transfer, more'],
  [{ ...account, isDemo: true }, OWN],
  [{ ...account, isBonus: true }, OWN],
  [{ ...account, isDemo: true, metaServerEnabled: false }, 'paymentHistory, tradesHistory'],
  [{ ...wallet, type: 'localDepository' }, 'deposit, withdrawal, transfer'],
  [{ ...wallet, type: 'brimoraInternal' }, 'deposit, withdrawal, transfer'],
  [{ ...wallet, type: 'primary' }, 'withdrawal, transfer'],
  [{ displayName: 'Card' }, ''],
])('the menu of %j is: %s', (unit, actions) => {
  expect(menuOf(unit as FinancialUnit).join(', ')).toBe(actions);
});
