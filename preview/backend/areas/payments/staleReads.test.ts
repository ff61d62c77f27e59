import { BonusProgramToUserStatusOptions, DbTransTypeEnumOptions } from '@/api';
import { operations } from '@/api/catalogue';
import { contestOperations } from '@/api/contestCatalogue';
import { type Catalogue, isRead } from '@/api/operation';
import { moneyMayHaveMoved } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { createBackend } from '../../backend';
import { move } from '../../ledger';
import { accountOf, type Person, walletOf } from '../../people';
import { NAMES_BY_PATH } from '../../services';
import { VERA } from '../../startingPeople';
import { AREAS } from '..';
import { enter, plannedOf } from '../contests/entries';
import { investInStrategy } from '../copy-trading';
import { moneyHasLeft } from './consequences';

const CATALOGUE: Catalogue = { ...operations, ...contestOperations };
const HANDLERS: Record<string, (call: unknown) => unknown> = Object.assign(
  {},
  ...Object.values(AREAS).map(({ handlers }) => handlers),
);

/** A request body that lets every record through the filters of the lists. */
const ALL_RECORDS = {
  from: '2000',
  to: '2100',
  search: '',
  conditions: { name: '' },
  type: 'primary',
  types: Object.keys(DbTransTypeEnumOptions),
  statuses: Object.keys(BonusProgramToUserStatusOptions),
  orderBy: 'cache.rating',
  timeFrame: 'month',
};

/** Calls every read for each id and returns the responses by path. A refused call counts as an empty response. */
async function readAll(person: Person, ids: number[]) {
  const responses = new Map<string, string>();
  for (const [path, name] of NAMES_BY_PATH) {
    const operation = CATALOGUE[name];
    const read = HANDLERS[name];
    if (!operation || !read || !isRead(name, operation)) continue;
    const call = async (id: number) => {
      const scalars = operation.takes.map((argument) => [argument, String(id)]);
      const params = { ...Object.fromEntries(scalars), skip: '0', take: '1000' };
      const body = { ...ALL_RECORDS, id, accountId: id, investorId: id, contestId: id };
      return JSON.stringify(await read({ params, body, person, world: person.world }));
    };
    responses.set(path, (await Promise.all(ids.map((id) => call(id).catch(() => '')))).join());
  }
  return responses;
}

/** A refetch returns these lists to their top, so a payment that was opened from them must not refetch them. */
const NOT_REFETCHED = ['/api.user.ct.rating.getRange', '/contest/api.user.contest.getAll'];

test('a transfer refetches the reads whose responses it changes', async () => {
  // The time stands still, because some responses depend on it.
  jest.useFakeTimers();
  const { world } = createBackend(AREAS);
  const vera = world.person(VERA);
  const wallet = walletOf(vera);
  const investment = investInStrategy(vera, 701, {}, { from: wallet, amount: 300 });
  const investor = accountOf(vera, investment.to.metaAccountId ?? 0);
  const competitor = accountOf(vera, 101);
  const contest = plannedOf(world).find(({ conditions }) => conditions?.withdrawalForbidden);
  if (!contest) throw new Error('No contest forbids withdrawals');
  enter(vera, contest, competitor);

  const ids = [investor.id, investor.investor?.id ?? 0, 701, competitor.id, contest.id];
  const [first, before] = [await readAll(vera, ids), await readAll(vera, ids)];
  for (const from of [investor, competitor]) {
    move(vera, { from, to: wallet, amount: 250 });
    moneyHasLeft(vera, from, 250);
  }
  const after = await readAll(vera, ids);
  jest.useRealTimers();

  const changed = [...after.keys()].filter(
    // A response that differs even without a transfer contains a random token.
    (path) => first.get(path) === before.get(path) && before.get(path) !== after.get(path),
  );
  expect(changed).toContain('/api.user.ct.investor.getSingle');

  for (const path of changed) queryClient.setQueryData([path], 'before the transfer');
  moneyMayHaveMoved();
  const isUnchanged = (path: string) => {
    const { data, isInvalidated } = queryClient.getQueryState([path]) ?? {};
    return data !== undefined && !isInvalidated;
  };
  expect(changed.filter(isUnchanged)).toEqual(NOT_REFETCHED);
  queryClient.clear();
});
