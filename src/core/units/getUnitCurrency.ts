import { type FinancialUnit, isAccount } from './unitKinds';

/** Everything but trading accounts is kept in dollars. */
export const getUnitCurrency = (unit: FinancialUnit) => (isAccount(unit) ? unit.currency : 'USD');
