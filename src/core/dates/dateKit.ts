import dayjs, { type PluginFunc } from 'dayjs';
import duration from 'dayjs/plugin/duration';
import isoWeek from 'dayjs/plugin/isoWeek';
import utc from 'dayjs/plugin/utc';

const DATE_TIME = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d(?::\d\d)?)(?:\.(\d+))?(Z|[+-]\d\d:?\d\d)?$/i;

/**
 * Completes a time of the backend. Without a zone such a time is in UTC, but dayjs 1.11 takes it for local time.
 * Fractions of a second are cut to three digits, because not every JavaScript engine reads more.
 */
function complete(text: string): string {
  const [, day, time, fraction = '', zone = 'Z'] = DATE_TIME.exec(text) ?? [];
  return day ? `${day}T${time}${fraction && `.${fraction.slice(0, 3).padEnd(3, '0')}`}${zone}` : text;
}

const backendTimes: PluginFunc = (_, Dayjs) => {
  const prototype = Dayjs.prototype as unknown as { parse(config: { date: unknown }): void };
  const { parse } = prototype;
  prototype.parse = function (config) {
    const { date } = config;
    parse.call(this, typeof date === 'string' ? { ...config, date: complete(date) } : config);
  };
};

dayjs.extend(utc);
dayjs.extend(isoWeek);
dayjs.extend(duration);
dayjs.extend(backendTimes);

/** The app's only date library: dayjs with the plugins above. The names of months stay English in every language. */
export const dateKit = dayjs;
