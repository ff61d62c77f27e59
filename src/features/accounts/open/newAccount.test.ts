import type { MetaAccountType } from '@/api';
import { type AddAccountValues, createAddAccountFormResolver, toNewAccount } from './newAccount';

/** Returns the request body that the form would send, or the names of the invalid fields. */
async function submit(platform: 'meta4' | 'meta5', typed: object) {
  const accountType = { id: 9, platform } as MetaAccountType;
  const entered = { currency: { currency: 'USC' }, traderPassword: 'Secret12!', ...typed };
  const { values, errors } = await createAddAccountFormResolver(accountType)(
    entered as AddAccountValues,
    undefined,
    { fields: {}, shouldUseNativeValidation: false },
  );
  return Object.keys(errors).length > 0
    ? Object.keys(errors)
    : toNewAccount(accountType, values as AddAccountValues);
}

const sent = { typeId: 9, amount: 0, name: '', masterPassword: 'Secret12!', currency: 'USC' };

it.each([
  ['meta5', {}, sent],
  ['meta5', { investorPassword: '', referralCode: '' }, sent],
  [
    'meta5',
    { name: 'Mine', startingBalance: '12.5', investorPassword: 'Looker12?', referralCode: 'abc ' },
    { ...sent, name: 'Mine', amount: 12, investorPassword: 'Looker12?', partnerCode: 'abc' },
  ],
  ['meta4', { traderPassword: 'Secret12' }, { ...sent, masterPassword: 'Secret12' }],
  ['meta5', { traderPassword: 'Secret12' }, ['traderPassword']],
  ['meta5', { traderPassword: 'Secret12~' }, ['traderPassword']],
  ['meta5', { investorPassword: 'short' }, ['investorPassword']],
  ['meta5', { investorPassword: 'Secret12!' }, ['investorPassword']],
  ['meta5', { startingBalance: '' }, ['startingBalance']],
  ['meta5', { startingBalance: '-5' }, ['startingBalance']],
  ['meta5', { startingBalance: '1e3' }, ['startingBalance']],
  ['meta5', { startingBalance: '10.000' }, ['startingBalance']],
  ['meta5', { currency: undefined }, ['currency']],
] as const)('on %s, submitting %j results in %j', async (platform, typed, outcome) => {
  expect(await submit(platform, typed)).toEqual(outcome);
});
