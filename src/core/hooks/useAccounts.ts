import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';
import { api, type InvestorMetaAccountInfo, type MetaAccount } from '@/api';
import type { ApiError } from '@/core/http/types';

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

/** What the backend leaves out stays as the account list has it. */
const withLiveFigures = (account: MetaAccount, info: InvestorMetaAccountInfo): MetaAccount => ({
  ...account,
  ...Object.fromEntries(LIVE.map((field) => [field, (field in info ? info : account)[field]])),
});

type AccountsQuery = Omit<UseQueryResult<MetaAccount[], ApiError>, 'data'> & { data: MetaAccount[] };

/** The trading accounts; those that follow a strategy with their live figures. Empty until they are there. */
export function useAccounts(): AccountsQuery {
  const query = api.user.meta.account.useGetAllQuery();
  const { data: investors } = api.user.meta.account.useGetInvestorMetaAccountsInfoQuery();
  const accounts = query.data;

  const data = useMemo(
    () =>
      (accounts ?? []).map((account) => {
        const info = account.isInvestor && investors?.find(({ id }) => id === account.id);
        return info ? withLiveFigures(account, info) : account;
      }),
    [accounts, investors],
  );
  // A query redraws its screen only for the members that are read; a copy would read them all.
  return new Proxy(query, {
    get: (target, member) => (member === 'data' ? data : Reflect.get(target, member)),
  }) as AccountsQuery;
}
