import { DbMetaTypeEnumOptions, type MetaAccount } from '@/api';
import { isInvestorAccount } from './isInvestorAccount';

/** On MT4 an account that follows a strategy is traded by others only. */
export const copiesOnMt4 = (account: Pick<MetaAccount, 'type' | 'platform'>) =>
  isInvestorAccount(account) && account.platform !== DbMetaTypeEnumOptions.meta5;
