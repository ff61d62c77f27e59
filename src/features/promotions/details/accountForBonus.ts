import type { BonusProgram, MetaAccount } from '@/api';

/** The first account that can take a deposit for the programme. One that names no currency is in dollars. */
export const accountForBonus = (
  { currency, metaAccountTypeIds }: Pick<BonusProgram, 'currency' | 'metaAccountTypeIds'>,
  accounts: readonly MetaAccount[],
) =>
  accounts.find(
    (account) =>
      !account.isDemo &&
      account.isDepositAllowed &&
      account.metaServerEnabled &&
      account.currency === (currency || 'USD') &&
      metaAccountTypeIds?.includes(account.typeId),
  );
