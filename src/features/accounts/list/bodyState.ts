import type { AccountKind } from './accountKind';

interface Situation {
  accountType: AccountKind;
  /** Whether the user has accounts of the type `accountType`. */
  hasAccounts: boolean;
  /** The backend creates the first account of this type automatically, but has not done so yet. */
  isAutoAccountPending: boolean;
  isFetching: boolean;
  /** The first fetch of the accounts is in progress. */
  isLoading: boolean;
  hasFailed: boolean;
  canOpenRealAccount: boolean;
}

/** Returns what the accounts block shows. */
export function bodyStateOf({
  accountType,
  hasAccounts,
  isAutoAccountPending,
  isFetching,
  isLoading,
  hasFailed,
  canOpenRealAccount,
}: Situation) {
  if (!hasAccounts && isAutoAccountPending && isFetching && !hasFailed) return 'loading';
  if (accountType === 'real' && !canOpenRealAccount) return 'verification';
  if (hasAccounts) return 'accounts';
  if (isLoading) return 'loading';
  if (hasFailed) return 'failed';
  return isAutoAccountPending ? 'creating' : 'none';
}
