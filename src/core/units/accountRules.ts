import { DbMetaTypeEnumOptions, type MetaAccount, type MetaAccountContest } from '@/api';
import { dateKit } from '@/core/dates/dateKit';
import { COLORS } from '@/ui/theme';

/** An account that follows a copy-trading strategy, by the name of its type. */
export const isInvestorAccount = ({ type }: Pick<MetaAccount, 'type'>) => type?.trim() === 'Investor';

/** On MT4 an account that follows a strategy is traded by others only. */
export const copiesOnMt4 = (account: Pick<MetaAccount, 'type' | 'platform'>) =>
  isInvestorAccount(account) && account.platform !== DbMetaTypeEnumOptions.meta5;

/** The tab that lists the account, if any does: those that follow a strategy have one of their own. */
export function platformTabOf({ type, platform }: Pick<MetaAccount, 'type' | 'platform'>) {
  if (isInvestorAccount({ type })) return 'investor';
  return platform === DbMetaTypeEnumOptions.none ? undefined : platform;
}

/** No trading on a contest's account before the contest starts. */
export const isDemoAccountDisabledBeforeContest = ({
  disabledBeforeRunningContest,
  startDate,
}: Pick<MetaAccountContest, 'disabledBeforeRunningContest' | 'startDate'>) =>
  disabledBeforeRunningContest && dateKit().isBefore(dateKit(startDate));

/** A copy-trading account cannot be deleted while a trade server at its other end is in maintenance. */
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

/** The badge of an account type, by the type's name. */
export const getAccountBadgeColor = (type: string, fallback: string = COLORS.lightSilver) =>
  BADGE_COLORS[type] ?? fallback;
