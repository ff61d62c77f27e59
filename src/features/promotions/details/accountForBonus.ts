import type { BonusProgram, MetaAccount } from '@/api';

/**
 * Returns the first account that can take a deposit for the programme. A programme without a currency is in US
 * dollars.
 */
export function accountForBonus(
  { currency, metaAccountTypeIds }: Pick<BonusProgram, 'currency' | 'metaAccountTypeIds'>,
  accounts: readonly MetaAccount[],
) {
  const suitable = accounts.filter(
    (account) =>
      !account.isDemo &&
      account.isDepositAllowed &&
      account.currency === (currency || 'USD') &&
      metaAccountTypeIds?.includes(account.typeId),
  );
  const account = suitable.find(({ metaServerEnabled }) => metaServerEnabled);
  return { account, isServerOff: !account && suitable.length > 0 };
}
