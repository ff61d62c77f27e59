import type { MetaAccount, MetaAccountBonus, MetaAccountType } from '@/api';

/** What every card of an account's overview is given. */
export interface OverviewCardProps {
  account: MetaAccount;
  /** The account's type, once the types have been loaded. */
  accountType?: MetaAccountType;
  /** The bonus that the account carries now. */
  bonus?: MetaAccountBonus;
  /** Loads anew all that the overview shows. */
  refetchData: () => void;
}
