import type { MetaAccount } from '@/api';
import { overviewCards } from './overviewCards';

const account = { type: 'Standard', platform: 'meta5', metaServerEnabled: true, isDemo: false };
const contest = { startDate: '2030-01-01T00:00:00', disabledBeforeRunningContest: true };

it.each([
  [{}, 'balance, type, leverage, platform, bonus'],
  [{ metaServerEnabled: false }, 'maintenance, balance, type, leverage, platform, bonus'],
  [{ type: ' Investor ', platform: 'meta4' }, 'balance, type, leverage, strategy, bonus'],
  [{ type: 'Investor' }, 'balance, type, leverage, strategy, platform, bonus'],
  [{ isDemo: true, contest }, 'balance, type, leverage, platform, bonus, contest, demo, contest to come'],
  [
    { contest: { ...contest, startDate: '2020-01-01T00:00:00' } },
    'balance, type, leverage, platform, bonus, contest',
  ],
])('an account with %j has the cards %s', (own, names) => {
  const shown = overviewCards.filter(
    ({ isShown }) => isShown?.({ ...account, ...own } as MetaAccount) ?? true,
  );
  expect(shown.map(({ name }) => name).join(', ')).toBe(names);
});
