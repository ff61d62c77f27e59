import type { BonusProgram, MetaAccount, MetaAccountType } from '@/api';
import { getAccountMetaLabel } from '@/core/utils';

type Target = Pick<BonusProgram, 'currency' | 'metaAccountTypeIds'>;

/**
 * Returns the first account that can take a deposit for the programme. A programme without a currency is in US
 * dollars.
 */
export function accountForBonus({ currency, metaAccountTypeIds }: Target, accounts: readonly MetaAccount[]) {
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

/** Names the accounts that the user could open for the programme, for example "Standard MT5 USD". */
export function typesForBonus({ currency, metaAccountTypeIds }: Target, types: readonly MetaAccountType[]) {
  const needed = currency || 'USD';
  const suitable = types.filter(
    ({ id, isDemo, isCtInvestor, isBonus, currencies }) =>
      metaAccountTypeIds?.includes(id) &&
      !(isDemo || isCtInvestor || isBonus) &&
      currencies?.some((one) => one.currency === needed),
  );
  return suitable
    .map(({ displayName, platform }) => `${displayName} ${getAccountMetaLabel(platform)} ${needed}`)
    .join(', ');
}
