import type { CallRecord } from '@/api';
import { dateKit, formatDate, groupByDay, translate } from '@/core/utils';

function getDateLabel(createdAt: CallRecord['createdAt']): string {
  const today = dateKit();
  const day = createdAt ? dateKit(createdAt) : today;
  if (day.isSame(today, 'day')) return 'Today';
  return day.isSame(today.subtract(1, 'day'), 'day') ? 'Yesterday' : day.format('MMMM D, YYYY');
}

/** By the phone's days, in the order in which each day first occurs. */
export const groupCallsByDate = (calls: readonly CallRecord[]) =>
  groupByDay(calls, ({ createdAt }) => getDateLabel(createdAt));

function formatLength(from: string, to: string): string {
  const seconds = Math.max(0, dateKit(to).diff(from, 'second'));
  const hours = Math.floor(seconds / 3600);
  const rest = dateKit.utc(seconds * 1000);
  return hours > 0 ? `${hours}:${rest.format('mm:ss')}` : rest.format('m:ss');
}

/** A record as the person with this address sees it. */
export function describeCall({ from, to, createdAt, startedAt, endedAt }: CallRecord, ownEmail?: string) {
  const isOutgoing = Boolean(ownEmail) && from?.email === ownEmail;
  const isMissed = !isOutgoing && !startedAt;
  const parts = [
    translate(isOutgoing ? 'common:calls.outgoing' : 'common:calls.incoming'),
    isMissed && translate('common:calls.missed'),
    createdAt && `at ${formatDate(createdAt, 'HH:mm')}`,
    !isMissed && createdAt && endedAt && formatLength(createdAt, endedAt),
  ];
  return { isOutgoing, isMissed, other: isOutgoing ? to : from, line: parts.filter(Boolean).join(' · ') };
}
