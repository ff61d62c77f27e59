import { useEffect, useState } from 'react';
import { api } from '@/api';
import { Box } from '@/ui/kit';
import { AccountsListBody } from './AccountsListBody';
import { AccountsListHeader } from './AccountsListHeader';
import type { AccountKind } from './accountKind';

/** The person's trading accounts, the real or the demo ones. */
export function AccountsList() {
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const confirmation = user?.confirmation;
  const [accountType, setAccountType] = useState<AccountKind>('demo');

  useEffect(() => {
    if (confirmation?.profile) setAccountType('real');
  }, [confirmation]);

  const choice = { accountType, onAccountTypeChange: setAccountType };
  return (
    <Box gap="s16">
      <AccountsListHeader {...choice} />
      <AccountsListBody {...choice} />
    </Box>
  );
}
