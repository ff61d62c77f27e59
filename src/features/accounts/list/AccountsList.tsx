import { type ReactNode, useDeferredValue, useMemo, useState } from 'react';
import { api } from '@/api';
import { useParams, useRegulation } from '@/core/hooks';
import { Box, LoadingFailed } from '@/ui/kit';
import { AccountCard } from './AccountCard';
import { AccountLoadingCard } from './AccountLoadingCard';
import { CreateAccountStub, RealAccountVerificationStub } from './AccountStubs';
import { AccountsListHeader } from './AccountsListHeader';
import type { AccountKind } from './accountKind';
import { type BodyState, bodyStateOf } from './bodyState';

/** The person's trading accounts, the real or the demo ones. */
export function AccountsList() {
  // The record kept on the phone serves while a fresh one is on its way, or does not come.
  const usual: AccountKind = useRegulation().isVerified ? 'real' : 'demo';
  // A choice made before the profile was confirmed lapses then.
  const { accountKind } = useParams('Home');
  const [chosen, setChosen] = useState<Partial<Record<AccountKind, AccountKind>>>({ [usual]: accountKind });

  const choice = {
    accountType: chosen[usual] ?? usual,
    onAccountTypeChange: (kind: AccountKind) => setChosen({ [usual]: kind }),
  };
  return (
    <Box gap="s16">
      <AccountsListHeader {...choice} />
      <AccountsListBody {...choice} />
    </Box>
  );
}

interface AccountsListBodyProps {
  accountType: AccountKind;
  onAccountTypeChange: (value: AccountKind) => void;
}

function AccountsListBody({ accountType, onAccountTypeChange }: AccountsListBodyProps) {
  const isDemo = accountType === 'demo';
  const { data, isFetching, isLoading, isError, refetch } = api.user.meta.account.useGetAllQuery();
  const { canOpenRealAccount, hasAutoDemoAccountCreated, hasAutoRealAccountCreated } = useRegulation();
  const accounts = useMemo(() => (data ?? []).filter((account) => account.isDemo === isDemo), [data, isDemo]);
  // Thirty cards may change at once: they are drawn in between the touches.
  const shownAccounts = useDeferredValue(accounts);

  const state = bodyStateOf({
    accountType,
    hasAccounts: accounts.length > 0,
    isAutoAccountPending: !(isDemo ? hasAutoDemoAccountCreated : hasAutoRealAccountCreated),
    isFetching,
    isLoading,
    hasFailed: isError && !data,
    canOpenRealAccount,
  });

  const views: Record<BodyState, () => ReactNode> = {
    loading: () => <AccountLoadingCard />,
    verification: () => <RealAccountVerificationStub onDemoLinkPressed={() => onAccountTypeChange('demo')} />,
    accounts: () =>
      // Until the cards of this kind are drawn, those of the other kind must not stand for them.
      shownAccounts[0]?.isDemo === isDemo ? (
        <Box gap="s16">
          {shownAccounts.map((account) => (
            <AccountCard key={account.login} account={account} />
          ))}
        </Box>
      ) : (
        <AccountLoadingCard />
      ),
    failed: () => <LoadingFailed onRetry={refetch} />,
    creating: () => <AccountLoadingCard isCreating />,
    none: () => <CreateAccountStub isDemo={isDemo} />,
  };
  return views[state]();
}
