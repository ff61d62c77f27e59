import type { MetaAccountType, NewMetaAccount } from '@/api';
import type { AddAccountValues } from './addAccountFormResolver';

/** The form's values as the backend takes them: what was not entered is absent. */
export const toNewAccount = (
  { id }: MetaAccountType,
  { name, startingBalance, currency, traderPassword, investorPassword, referralCode }: AddAccountValues,
): NewMetaAccount => ({
  typeId: id,
  amount: Number.parseInt(startingBalance ?? '0', 10),
  name: name ?? '',
  masterPassword: traderPassword,
  currency: currency.currency,
  ...(investorPassword && { investorPassword }),
  ...(referralCode && { partnerCode: referralCode }),
});
