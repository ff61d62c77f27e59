import type { CallRecord } from '@/api';
import { dateKit, formatDate, groupByDay, translate } from '@/core/utils';

function getDateLabel(createdAt: CallRecord['createdAt']): string {
  const today = dateKit();
  const day = createdAt ? dateKit(createdAt) : today;
  if (day.isSame(today, 'day')) return 'Today';
  return day.isSame(today.subtract(1, 'day'), 'day') ? 'Yesterday' : day.format('MMMM D, YYYY');
}

/** Groups the calls by day in the time zone of the device. The days have the order in which they first occur. */
export const groupCallsByDate = (calls: readonly CallRecord[]) =>
  groupByDay(calls, ({ createdAt }) => getDateLabel(createdAt));

function formatLength(from: string, to: string): string {
  const seconds = Math.max(0, dateKit(to).diff(from, 'second'));
  const hours = Math.floor(seconds / 3600);
  const rest = dateKit.utc(seconds * 1000);
  return hours > 0 ? `${hours}:${rest.format('mm:ss')}` : rest.format('m:ss');
}

/** Describes a call from the perspective of the user with the address `ownEmail`. */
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
