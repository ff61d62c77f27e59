/** The consequences that the app's warnings announce before money moves. */
import Decimal from 'decimal.js';
import type { MetaAccount, Wallet } from '@/api';
import { round, setFigures } from '../../money';
import type { Person } from '../../people';
import { entriesBy } from '../contests/entries';
import { connectionsOf, detach } from '../copy-trading/connections';

function disqualify(person: Person, account: MetaAccount) {
  for (const entry of entriesBy(person)) {
    if (entry.account === account && entry.contest.id === account.contest?.id && entry.status === 'joined') {
      entry.status = 'disqualified';
    }
  }
  account.contest = undefined;
}

export function moneyHasArrived(person: Person, to: MetaAccount | Wallet) {
  if ('login' in to && to.contest?.depositForbidden) disqualify(person, to);
}

export function moneyHasLeft(person: Person, from: MetaAccount | Wallet, amount: number) {
  if (!('login' in from)) return;
  if (from.contest?.withdrawalForbidden) disqualify(person, from);

  const stays = Decimal.div(from.balance, Decimal.add(from.balance, amount));
  const shareOf = (credit: number) => round(stays.times(credit), from.currency, Decimal.ROUND_DOWN);
  setFigures(from, { credit: shareOf(from.credit) });
  for (const bonus of from.bonuses ?? []) bonus.credit &&= shareOf(bonus.credit);

  const connection = connectionsOf(person.world).find(
    ({ account, detachedAt }) => account === from && !detachedAt,
  );
  if (connection && from.balanceInUsd < connection.strategy.calc.minInvestment) detach(connection);
}
