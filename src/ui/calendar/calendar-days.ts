import type { DailyProgressEntry } from '@corvane/contract/account';

import { store } from '@/store/store';

export type StreakDayState =
  | 'current-day-disabled'
  | 'current-day-streak-continued'
  | 'current-day-streak-reached'
  | 'checked'
  | 'checked-start'
  | 'checked-end'
  | 'checked-start-end'
  | 'checked-end-continue'
  | 'freeze-opportunity'
  | 'frozen';

export type CalendarDayDetails = {
  /** The day of the month. */
  utcDayIndex: number;
  /** From Sunday, 0. */
  dayIndex: number;
  state?: StreakDayState;
  /** YYYY-MM-DD */
  date: string;
  rowIndex: number;
  /** Its place in its row. */
  type?: 'start' | 'end' | 'start-end';
};

const SATURDAY = 6;

/** A month as the server names it; `month` counts from 0. */
export const getDateRepresentation = (month: number, year: number) => `${year}-${String(month + 1).padStart(2, '0')}`;

export function getMonthAndYearForIndex(monthsBack: number, month: number, year: number) {
  const total = year * 12 + month - monthsBack;
  return { monthCalendar: ((total % 12) + 12) % 12, yearCalendar: Math.floor(total / 12) };
}

/** How a day is drawn between its neighbours. Today joins the run before it once its goal is reached. */
export function getCurrentDayState(
  previous?: DailyProgressEntry,
  current?: DailyProgressEntry,
  next?: DailyProgressEntry,
): StreakDayState | undefined {
  const isReachedToday = store.getState().profile.currentUser?.goalReachedToday ?? false;
  const isAfterChecked = previous?.progress === 'checked';
  switch (current?.progress) {
    case 'today':
      if (!isReachedToday) return 'current-day-disabled';
      return isAfterChecked ? 'current-day-streak-continued' : 'current-day-streak-reached';
    case 'checked': {
      const isBeforeToday = next?.progress === 'today' && isReachedToday;
      if (next?.progress === 'checked') return isAfterChecked ? 'checked' : 'checked-start';
      if (isBeforeToday) return isAfterChecked ? 'checked-end-continue' : 'checked-start';
      return isAfterChecked ? 'checked-end' : 'checked-start-end';
    }
    case 'freeze-opportunity':
    case 'frozen':
      return current.progress;
    default:
      return undefined;
  }
}

/** Lays days out in rows that end on Saturdays, or all of them in one. */
export function getDaysDetails(
  days: Date[],
  progressByDate: Record<string, DailyProgressEntry | undefined>,
  mode?: 'one-liner',
): CalendarDayDetails[] {
  const dates = days.map((day) => day.toISOString().slice(0, 10));
  const entries = dates.map((date) => progressByDate[date]);
  let rowIndex = 0;
  let isStart = true;
  return days.map((day, index) => {
    const dayIndex = day.getUTCDay();
    const isEnd = index === days.length - 1 || (dayIndex === SATURDAY && mode !== 'one-liner');
    const details: CalendarDayDetails = {
      utcDayIndex: day.getUTCDate(),
      dayIndex,
      state: getCurrentDayState(entries[index - 1], entries[index], entries[index + 1]),
      date: dates[index],
      rowIndex,
      type: isStart && isEnd ? 'start-end' : isStart ? 'start' : isEnd ? 'end' : undefined,
    };
    if (isEnd) rowIndex += 1;
    isStart = isEnd;
    return details;
  });
}
