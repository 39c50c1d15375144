import { MONTHS_NAMES } from './calendar-names';

type TimeSinceOptions = {
  timestamp?: Date | string | null;
  /** From the server: UTC, with or without saying so. */
  time?: string | null;
  defaultLessThanOneMinuteString?: string;
};

const UNITS = [
  { name: 'w', seconds: 604_800 },
  { name: 'd', seconds: 86_400 },
  { name: 'h', seconds: 3_600 },
  { name: 'm', seconds: 60 },
];

/** The age of a moment in its largest unit: "5 m", "2 h", "6 d", "3 w". */
export function timeSince({ timestamp, time, defaultLessThanOneMinuteString = '<1m' }: TimeSinceOptions) {
  const moment = time ? readServerTime(time) : new Date(timestamp || NaN);
  const age = (Date.now() - moment.getTime()) / 1000;
  const unit = UNITS.find(({ seconds }) => age >= seconds);
  return unit ? `${Math.floor(age / unit.seconds)} ${unit.name}` : defaultLessThanOneMinuteString;
}

function readServerTime(time: string) {
  const saysItsZone = /(?:z|[+-]\d\d:?\d\d)$/i.test(time) || !time.includes(':');
  return new Date(saysItsZone ? time : `${time.replace(' ', 'T')}Z`);
}

/** The local day of a date from the server: nothing when the text is empty or no date. */
export function readLocalDay(text?: string | null) {
  // A day without a time would be read as midnight in Greenwich, which is the day before in America.
  const isDayOnly = /^\d{4}-\d\d-\d\d$/.test(text ?? '');
  const date = new Date(isDayOnly ? `${text}T00:00` : (text ?? ''));
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** "March 5", in local time. */
export const describeDay = (date: Date) => `${MONTHS_NAMES[date.getMonth()].default} ${date.getDate()}`;

/** Monday 0 to Sunday 6, in local time. */
export const getCurrentDayWeekNumber = () => (new Date().getDay() + 6) % 7;

/** The days of a month, each at midnight UTC. */
export function getDaysInMonthUTC(month: number, year: number) {
  const days: Date[] = [];
  const day = new Date(Date.UTC(year, month, 1));
  while (day.getUTCMonth() === month) {
    days.push(new Date(day));
    day.setUTCDate(day.getUTCDate() + 1);
  }
  return days;
}

/** Calendar months from one date to a later one; the days don't count. */
export const getMonthDiff = (from: Date, to: Date) =>
  Math.max(0, (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth());
