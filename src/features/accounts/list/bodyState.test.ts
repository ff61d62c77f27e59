import { bodyStateOf } from './bodyState';

const settled = {
  accountType: 'real',
  hasAccounts: true,
  isAutoAccountPending: false,
  isFetching: false,
  isLoading: false,
  hasFailed: false,
  canOpenRealAccount: true,
} as const;

it.each([
  ['accounts', {}],
  ['accounts', { isFetching: true, isAutoAccountPending: true }],
  ['accounts', { hasFailed: true }],
  ['verification', { canOpenRealAccount: false }],
  ['accounts', { canOpenRealAccount: false, accountType: 'demo' }],
  [
    'loading',
    { hasAccounts: false, isAutoAccountPending: true, isFetching: true, canOpenRealAccount: false },
  ],
  ['creating', { hasAccounts: false, isAutoAccountPending: true }],
  ['failed', { hasAccounts: false, isAutoAccountPending: true, hasFailed: true }],
  ['none', { hasAccounts: false }],
  ['none', { hasAccounts: false, isFetching: true }],
  ['loading', { hasAccounts: false, isFetching: true, isLoading: true }],
  ['verification', { hasAccounts: false, isLoading: true, canOpenRealAccount: false }],
] as const)('shows %s for %j', (state, situation) => {
  expect(bodyStateOf({ ...settled, ...situation })).toBe(state);
});
