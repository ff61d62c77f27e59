import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import type { MetaAccountType, NewMetaAccount } from '@/api';
import { isRequired } from '@/core/forms/messages';
import { typedAmount } from '@/core/forms/rules';
import { tradingPassword } from '@/core/forms/tradingPassword';
import { asSeen } from '@/core/forms/typedText';

const createFormSchema = ({ platform }: MetaAccountType) =>
  z
    .object({
      name: z.string().optional(),
      /** Only for demo accounts. */
      startingBalance: typedAmount(/^\d+(\.\d+)?$/).optional(),
      currency: z.object(
        { currency: z.string(), minFirstDeposit: z.number().nullish() },
        {
          error: () => isRequired('addAccount:addAccountForm.accountCurrencyInput.title'),
        },
      ),
      traderPassword: tradingPassword(platform),
      investorPassword: z.literal('').or(tradingPassword(platform)).optional(),
      referralCode: z.string().overwrite(asSeen).optional(),
    })
    .refine(
      ({ traderPassword, investorPassword }) => !investorPassword || investorPassword !== traderPassword,
      { path: ['investorPassword'], error: '' },
    );

export type AddAccountValues = z.output<ReturnType<typeof createFormSchema>>;

export const createAddAccountFormResolver = (accountType: MetaAccountType) =>
  zodResolver(createFormSchema(accountType));

/** Converts the form's values to the request body. An empty investor password or referral code is left out. */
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
