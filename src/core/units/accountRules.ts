import { DbMetaTypeEnumOptions, type MetaAccount, type MetaAccountContest } from '@/api';
import { dateKit } from '@/core/dates/dateKit';
import { COLORS } from '@/ui/theme';

/** Whether the account follows a copy-trading strategy. Only the name of its type shows that. */
export const isInvestorAccount = ({ type }: Pick<MetaAccount, 'type'>) => type?.trim() === 'Investor';

/**
 * Returns the amount that can be withdrawn, in the account's currency. After a margin call, the backend sends a negative
 * amount. An unknown amount stays unknown.
 */
export const getWithdrawable = ({ availableForWithdrawal }: Pick<MetaAccount, 'availableForWithdrawal'>) =>
  availableForWithdrawal && Math.max(availableForWithdrawal, 0);

/** On MT4, the user cannot trade on an account that follows a strategy. */
export const copiesOnMt4 = (account: Pick<MetaAccount, 'type' | 'platform'>) =>
  isInvestorAccount(account) && account.platform !== DbMetaTypeEnumOptions.meta5;

/**
 * Returns the tab that lists the account, or `undefined` if none does. Accounts that follow a strategy have their own
 * tab.
 */
export function platformTabOf({ type, platform }: Pick<MetaAccount, 'type' | 'platform'>) {
  if (isInvestorAccount({ type })) return 'investor';
  return platform === DbMetaTypeEnumOptions.none ? undefined : platform;
}

/** Trading on a contest account can be disabled until the contest starts. */
export const isDemoAccountDisabledBeforeContest = ({
  disabledBeforeRunningContest,
  startDate,
}: Pick<MetaAccountContest, 'disabledBeforeRunningContest' | 'startDate'>) =>
  disabledBeforeRunningContest && dateKit().isBefore(dateKit(startDate));

/**
 * A copy-trading account cannot be deleted while a trade server of its manager or of its investors is in maintenance.
 */
export const getShouldHideDeleteAccountButton = ({
  investor,
  manager,
}: Pick<MetaAccount, 'investor' | 'manager'>) =>
  (!!investor && investor.managerMetaServerEnabled !== true) ||
  (!!manager && manager.investorMetaServersEnabled !== true);

const BADGE_COLORS: Record<string, string> = {
  ECN: '#FFCEB3',
  Cent: '#d6eef8',
  Standard: '#d5f5ed',
  Pro: '#fbedcf',
  Investor: '#fbedcf',
  Booster: '#BDD5CE',
  Bonus: '#B7FFD8',
  'Bonus MENA': '#B7FFD8',
};

export const getAccountMetaLabel = (platform?: string) => (platform === 'meta5' ? 'MT5' : 'MT4');

export const getAccountBadgeColor = (type: string, fallback: string = COLORS.lightSilver) =>
  BADGE_COLORS[type] ?? fallback;
