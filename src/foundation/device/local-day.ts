import { getTimeZone } from '@corvane/platform/locale';

const MINUTE = 60_000;

export type LocalDay = {
  /** YYYY-MM-DD */
  date: string;
  /** Minutes from local time to UTC: -60 in Berlin's winter. */
  offset: number;
};

/**
 * The day where the phone is. `Date` alone won't do: its local time may stay in the zone in which the app was started
 * until it is started anew.
 */
export function getLocalDay(time = new Date()): LocalDay {
  const local = toLocalTime(time);
  return { date: local.toISOString().slice(0, 10), offset: Math.round((time.getTime() - local.getTime()) / MINUTE) };
}

/** What clock and calendar on the phone's wall show, as if that were UTC. */
export function toLocalTime(time: Date) {
  const timeZone = getTimeZone();
  if (!timeZone) return toEngineTime(time);
  try {
    const text = time.toLocaleString('en-US', { timeZone, hourCycle: 'h23', ...FIELDS });
    const [month, day, year, hour, minute, second] = (text.match(/\d+/g) ?? []).map(Number);
    return new Date(Date.UTC(year, month - 1, day, hour, minute, second, time.getMilliseconds()));
  } catch {
    return toEngineTime(time); // a zone that the phone's engine doesn't know
  }
}

const toEngineTime = (time: Date) => new Date(time.getTime() - time.getTimezoneOffset() * MINUTE);

const FIELDS = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
} as const;
