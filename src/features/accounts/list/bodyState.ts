import type { AccountKind } from './accountKind';

interface Situation {
  accountType: AccountKind;
  /** Of that kind. */
  hasAccounts: boolean;
  /** The backend has yet to create the first account of that kind by itself. */
  isAutoAccountPending: boolean;
  isFetching: boolean;
  /** The accounts are being asked for, and no answer has come before. */
  isLoading: boolean;
  hasFailed: boolean;
  canOpenRealAccount: boolean;
}

/** What stands in the accounts block: the first that holds. */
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
