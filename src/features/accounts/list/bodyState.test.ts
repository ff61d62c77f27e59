import { bodyStateOf } from './bodyState';

const settled = {
  accountType: 'real',
  hasAccounts: true,
  isAutoAccountPending: false,
  isFetching: false,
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
] as const)('shows %s for %j', (state, situation) => {
  expect(bodyStateOf({ ...settled, ...situation })).toBe(state);
});
