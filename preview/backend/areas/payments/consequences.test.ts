import { createBackend } from '../../backend';
import { move } from '../../ledger';
import { accountOf, walletOf } from '../../people';
import { VERA } from '../../startingPeople';
import { AREAS } from '..';
import { enter, entriesBy, plannedOf } from '../contests/entries';
import { investInStrategy, strategyOf } from '../copy-trading';
import { moneyHasArrived, moneyHasLeft } from './consequences';

const vera = () => createBackend(AREAS).world.person(VERA);

test.each([
  [200, false],
  [200.01, true],
])(
  'withdrawing %s of 300 dollars from a strategy with a minimum of 100 disconnects the investor: %s',
  (amount, isDetached) => {
    const person = vera();
    const wallet = walletOf(person);
    const { id } = strategyOf(person.world, 'Steady Harbour');
    const { to } = investInStrategy(person, id, {}, { from: wallet, amount: 300 });
    const account = accountOf(person, to.metaAccountId ?? 0);

    move(person, { from: account, to: wallet, amount });
    moneyHasLeft(person, account, amount);
    expect(!!account.investor?.detachedAt).toBe(isDetached);
  },
);

test.each([
  ['withdrawalForbidden', 'leaves', 'disqualified'],
  ['withdrawalForbidden', 'arrives', 'joined'],
  ['depositForbidden', 'leaves', 'joined'],
  ['depositForbidden', 'arrives', 'disqualified'],
])("under the contest rule %s, when money %s, the participant's status is %s", (rule, way, status) => {
  const person = vera();
  const account = accountOf(person, 101);
  const [planned] = plannedOf(person.world);
  if (planned) enter(person, { ...planned, conditions: { [rule]: true } }, account);

  if (way === 'leaves') moneyHasLeft(person, account, 10);
  else moneyHasArrived(person, account);
  expect([entriesBy(person)[0]?.status, !!account.contest]).toEqual([status, status === 'joined']);
});
