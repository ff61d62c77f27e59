import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';
import { api, type InvestorMetaAccountInfo, type MetaAccount } from '@/api';
import { getChangedAt } from '@/core/http/changedData';
import type { ApiError } from '@/core/http/types';

const TEN_MINUTES = 600_000;

const LIVE = [
  'balance',
  'balanceInUsd',
  'profit',
  'profitInUsd',
  'margin',
  'marginInUsd',
  'credit',
  'creditInUsd',
  'availableForWithdrawal',
  'availableForWithdrawalInUsd',
  'metaServerEnabled',
  'investor',
] as const satisfies (keyof InvestorMetaAccountInfo)[];

/** Fields that the live figures lack keep their values from the account list. */
const withLiveFigures = (account: MetaAccount, info: InvestorMetaAccountInfo): MetaAccount => ({
  ...account,
  ...Object.fromEntries(LIVE.map((field) => [field, (field in info ? info : account)[field]])),
});

type AccountsQuery = Omit<UseQueryResult<MetaAccount[], ApiError>, 'data'> & { data: MetaAccount[] };

/**
 * The trading accounts. Accounts that follow a strategy have live figures. `data` is an empty list until the accounts
 * have loaded.
 */
export function useAccounts(): AccountsQuery {
  const query = api.user.meta.account.useGetAllQuery();
  const live = api.user.meta.account.useGetInvestorMetaAccountsInfoQuery();
  const accounts = query.data;
  // If the live figures could not be refetched after a payment, or for ten minutes, the account list is closer to the
  // truth.
  const movedAt = getChangedAt(api.user.meta.account.getInvestorMetaAccountsInfoUrl);
  const isOutdated =
    live.isError &&
    movedAt < query.dataUpdatedAt &&
    live.dataUpdatedAt < Math.max(movedAt, query.dataUpdatedAt - TEN_MINUTES);
  const investors = isOutdated ? undefined : live.data;

  const data = useMemo(
    () =>
      (accounts ?? []).map((account) => {
        const info = account.isInvestor && investors?.find(({ id }) => id === account.id);
        return info ? withLiveFigures(account, info) : account;
      }),
    [accounts, investors],
  );
  // React Query re-renders only for the properties that were read. Spreading the result would read them all.
  return new Proxy(query, {
    get: (target, member) => (member === 'data' ? data : Reflect.get(target, member)),
  }) as AccountsQuery;
}
