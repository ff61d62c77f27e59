import { DbQFormStatusEnumOptions, type MetaAccountType } from '@/api';
import type { RegulationState } from '@/core/hooks';
import { formatMoney, leastAccepted } from '@/core/utils';
import type { PlatformTab } from '@/ui/kit';
import type { AccountKind } from '../list/accountKind';

const KINDS: AccountKind[] = ['real', 'demo'];

const typesOf = (platform: PlatformTab, kind: AccountKind, types: readonly MetaAccountType[]) =>
  types.filter((type) => type.platform === platform && type.isDemo === (kind === 'demo'));

/** Returns the kinds for which the platform has at least one account type. */
export const kindsOn = (platform: PlatformTab, types: readonly MetaAccountType[]) =>
  KINDS.filter((kind) => typesOf(platform, kind, types).length > 0);

/**
 * Returns the account types that the user can choose from, by priority. Accounts for strategies and bonuses are
 * opened elsewhere.
 */
export const offeredTypes = (platform: PlatformTab, kind: AccountKind, types: readonly MetaAccountType[]) =>
  typesOf(platform, kind, types)
    .filter(({ isCtInvestor, isBonus, currencies }) => !isCtInvestor && !isBonus && currencies?.length > 0)
    .sort((one, other) => one.priority - other.priority);

type Standing = Pick<RegulationState, 'canOpenRealAccount' | 'additionalStatus'>;

/** Returns whether the user cannot open an account of this type, either in general or at the moment. */
export const isLocked = (
  { isDemo, canOpenAccount, metaServerEnabled }: MetaAccountType,
  { canOpenRealAccount, additionalStatus }: Standing,
) =>
  !canOpenAccount ||
  !metaServerEnabled ||
  (!isDemo && !canOpenRealAccount) ||
  (!isDemo && !!additionalStatus && additionalStatus !== DbQFormStatusEnumOptions.verified);

/** Whether nothing but the broker's decision locks the type. Notices on the screen name all other reasons. */
export const isRefused = (type: MetaAccountType, user: Standing) =>
  !type.canOpenAccount && !isLocked({ ...type, canOpenAccount: true }, user);

interface AccountCurrency {
  currency: string;
  minFirstDeposit?: number | null;
}

/** Returns the formatted minimum first deposit, or "-" if the currency has no minimum. */
export const minimumDepositOf = ({ currency, minFirstDeposit }: AccountCurrency) =>
  typeof minFirstDeposit === 'number'
    ? formatMoney(leastAccepted(minFirstDeposit, currency), { currency })
    : '-';
