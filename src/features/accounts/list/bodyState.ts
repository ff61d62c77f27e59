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

/** The states of the accounts block. The first state whose condition is true is shown. */
const states = [
  [
    'loading',
    ({ hasAccounts, isAutoAccountPending, isFetching, hasFailed }: Situation) =>
      !hasAccounts && isAutoAccountPending && isFetching && !hasFailed,
  ],
  [
    'verification',
    ({ accountType, canOpenRealAccount }: Situation) => accountType === 'real' && !canOpenRealAccount,
  ],
  ['accounts', ({ hasAccounts }: Situation) => hasAccounts],
  ['loading', ({ isLoading }: Situation) => isLoading],
  ['failed', ({ hasFailed }: Situation) => hasFailed],
  ['creating', ({ isAutoAccountPending }: Situation) => isAutoAccountPending],
  ['none', () => true],
] as const;

export type BodyState = (typeof states)[number][0];

export const bodyStateOf = (situation: Situation): BodyState =>
  states.find(([, holds]) => holds(situation))?.[0] ?? 'none';
