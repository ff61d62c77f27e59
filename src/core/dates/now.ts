/** Returns today's calendar day that many years ago, at midnight UTC. */
export function subtractYearsFromNow(years: number): Date {
  const today = new Date();
  return new Date(Date.UTC(today.getFullYear() - years, today.getMonth(), today.getDate()));
}

interface TimeOfDay {
  hour: number;
  minute?: number;
}

interface DayTimeRange {
  start: TimeOfDay;
  end: TimeOfDay;
  /** Default: the times are in the device's time zone. */
  isUtc?: boolean;
}

const minutes = ({ hour, minute = 0 }: TimeOfDay) => hour * 60 + minute;

/** The end itself does not belong to the range. A range can run over midnight. */
export function isNowInsideDayTimeRange({ start, end, isUtc }: DayTimeRange): boolean {
  const date = new Date();
  const now = isUtc
    ? minutes({ hour: date.getUTCHours(), minute: date.getUTCMinutes() })
    : minutes({ hour: date.getHours(), minute: date.getMinutes() });
  const hasBegun = now >= minutes(start);
  const isBeforeEnd = now < minutes(end);
  return minutes(start) <= minutes(end) ? hasBegun && isBeforeEnd : hasBegun || isBeforeEnd;
}
