import { useDeferredValue, useMemo, useState } from 'react';
import { api } from '@/api';
import { useAccounts, useParams, useRegulation } from '@/core/hooks';
import { useIsOutdated } from '@/core/http/changedData';
import { Box, LoadingFailed } from '@/ui/kit';
import { OldBalancesNotice } from '@/ui/sheets';
import { AccountCard } from './AccountCard';
import { AccountLoadingCard } from './AccountLoadingCard';
import { CreateAccountStub, RealAccountVerificationStub } from './AccountStubs';
import { AccountsListHeader } from './AccountsListHeader';
import type { AccountKind } from './accountKind';
import { bodyStateOf } from './bodyState';

/** The user's trading accounts, either the real or the demo ones. */
export function AccountsList() {
  // `useRegulation` reads the user record that is stored on the device. The default is therefore known before a fresh
  // record is loaded, and also if loading fails.
  const usual: AccountKind = useRegulation().isVerified ? 'real' : 'demo';
  // The choice is stored under the default kind. When the profile is confirmed, the default changes and the earlier
  // choice no longer applies.
  const { accountKind } = useParams('Home');
  const [chosen, setChosen] = useState<Partial<Record<AccountKind, AccountKind>>>({ [usual]: accountKind });

  const choice = {
    accountType: chosen[usual] ?? usual,
    onAccountTypeChange: (kind: AccountKind) => setChosen({ [usual]: kind }),
  };
  return (
    <Box gap="s16">
      <AccountsListHeader {...choice} />
      <OldBalancesNotice />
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
  const { data, isFetching, isLoading, isLoadingError, error, refetch } = useAccounts();
  const isOutdated = useIsOutdated([api.user.meta.account.getAllUrl]);
  const { canOpenRealAccount, hasAutoDemoAccountCreated, hasAutoRealAccountCreated } = useRegulation();
  const accounts = useMemo(() => data.filter((account) => account.isDemo === isDemo), [data, isDemo]);
  // Up to thirty cards may change at once. Deferring their render keeps the screen responsive to touches.
  const shownAccounts = useDeferredValue(accounts);

  const state = bodyStateOf({
    accountType,
    hasAccounts: accounts.length > 0,
    isAutoAccountPending: !(isDemo ? hasAutoDemoAccountCreated : hasAutoRealAccountCreated),
    isFetching,
    isLoading,
    hasFailed: isLoadingError,
    canOpenRealAccount,
  });

  switch (state) {
    case 'loading':
      return <AccountLoadingCard />;
    case 'verification':
      return <RealAccountVerificationStub onDemoLinkPressed={() => onAccountTypeChange('demo')} />;
    case 'accounts':
      // The deferred list may still contain the accounts of the other kind, which must not be shown here.
      if (shownAccounts[0]?.isDemo !== isDemo) return <AccountLoadingCard />;
      return (
        <Box gap="s16">
          {shownAccounts.map((account) => (
            <AccountCard key={account.login} account={account} />
          ))}
        </Box>
      );
    case 'failed':
      return <LoadingFailed error={error} onRetry={refetch} />;
    case 'creating':
      return <AccountLoadingCard isCreating />;
    case 'none':
      // The user may just have opened the first account.
      return isOutdated ? null : <CreateAccountStub isDemo={isDemo} />;
  }
}
