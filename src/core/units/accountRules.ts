import type { MetaAccount, MetaAccountContest } from '@/api';
import { dateKit } from '@/core/dates/dateKit';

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
