import type { DailyProgressEntry } from '@corvane/contract/account';

import { getDaysInMonthUTC } from '@/foundation/texts/date-functions';
import { fetchCurrentProfileInfoFulfilled } from '@/store/profile/profile-actions';
import { store } from '@/store/store';

import { getDaysDetails, getMonthAndYearForIndex } from './calendar-days';

const setReachedToday = (goalReachedToday: boolean) =>
  store.dispatch(fetchCurrentProfileInfoFulfilled({ profile: { id: 1, goalReachedToday }, user: { id: 1 } } as never));

const MARKS: Record<string, string> = { c: 'checked', f: 'frozen', o: 'freeze-opportunity', t: 'today', '?': 'sunny' };

/** One letter a day, from the first day of the month. */
function readStates(marks: string, { month, year }: { month: number; year: number }) {
  const days = getDaysInMonthUTC(month, year);
  const entries: Record<string, DailyProgressEntry> = {};
  [...marks].forEach((mark, index) => {
    const date = days[index].toISOString().slice(0, 10);
    entries[date] = { date, progress: MARKS[mark] ?? 'empty', weekday: '' };
  });
  return getDaysDetails(days, entries);
}

// March 2027 begins on a Monday: its sixth and seventh day are a Saturday and a Sunday.
const MARCH = { month: 2, year: 2027 };

test.each([
  ['    ccct', true, 'checked-start checked checked-end-continue current-day-streak-continued'],
  ['    ccct', false, 'checked-start checked checked-end current-day-disabled'],
  ['    c t', true, 'checked-start-end current-day-streak-reached'],
  ['    ct', true, 'checked-start current-day-streak-continued'],
  ['ccfc?ot', false, 'checked-start checked-end frozen checked-start-end freeze-opportunity current-day-disabled'],
])('"%s", goal reached: %s', (marks, isReached, states) => {
  setReachedToday(isReached);
  const found = readStates(marks, MARCH).flatMap(({ state }) => state ?? []);
  expect(found.join(' ')).toBe(states);
});

test('a run that crosses a weekend ends one row and begins the next', () => {
  const days = readStates('cccccccc', MARCH);
  expect([days[5].type, days[6].type]).toEqual(['end', 'start']);
  expect([days[5].rowIndex, days[6].rowIndex]).toEqual([0, 1]);
  expect(days.map(({ utcDayIndex }) => utcDayIndex)).toEqual(Array.from({ length: 31 }, (_, index) => index + 1));
});

test('months have four to six rows, a strip has one', () => {
  const rows = (month: number, year: number) =>
    new Set(readStates('', { month, year }).map((day) => day.rowIndex)).size;
  expect([rows(1, 2026), rows(4, 2026), rows(2, 2027)]).toEqual([4, 6, 5]);
  const strip = getDaysDetails(getDaysInMonthUTC(2, 2027).slice(0, 7), {}, 'one-liner');
  expect(strip.map(({ type }) => type).join()).toBe('start,,,,,,end');
});

test('months back cross the turn of the year', () => {
  expect(getMonthAndYearForIndex(1, 0, 2027)).toEqual({ monthCalendar: 11, yearCalendar: 2026 });
  expect(getMonthAndYearForIndex(25, 0, 2027)).toEqual({ monthCalendar: 11, yearCalendar: 2024 });
});
