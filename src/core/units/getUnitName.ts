import { formatMoney } from '@/core/money/formatMoney';
import { translate } from '@/i18n/translate';
import {
  type FinancialUnit,
  isAccount,
  isInternalWallet,
  isLocalDepositor,
  isPsp,
  isStrategy,
  isWallet,
} from './unitKinds';

interface ShownParts {
  showAccountLogin?: boolean;
  showBalance?: boolean;
}

export function getUnitName(
  unit: FinancialUnit,
  { showAccountLogin = true, showBalance = false }: ShownParts = {},
): string {
  if (isPsp(unit)) return unit.displayName;
  if (isStrategy(unit)) return unit.name;
  if (!isAccount(unit) && !isWallet(unit)) return '';

  const balance = showBalance ? ` ${formatMoney(unit.balance, { currency: unit.currency })}` : '';
  if (isInternalWallet(unit)) return translate('common:units.internal_wallet') + balance;
  if (isLocalDepositor(unit)) return translate('common:units.local_depositor') + balance;
  if (isWallet(unit)) return translate('common:units.wallet') + balance;
  const login = showAccountLogin ? ` (${unit.login})` : '';
  return (unit.name || translate('common:units.account')) + login + balance;
}
