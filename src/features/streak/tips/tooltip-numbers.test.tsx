import type { DailyProgressEntry } from '@corvane/contract/account';
import * as locale from '@corvane/platform/locale';
import { render, screen } from '@testing-library/react';

import { fetchCurrentProfileInfoFulfilled, fetchUserProgressFulfilled } from '@/store/profile/profile-actions';
import { store } from '@/store/store';
import { WithStore } from '@/testing/with-store';

import { RootTabsStreakHudCalendarWeek } from './root-tabs-streak-hud-calendar-week';
import { getTooltipTexts } from './tooltip-texts';

const MARKS: Record<string, string> = { c: 'checked', f: 'frozen', o: 'freeze-opportunity', t: 'today' };

/** One letter a day, from Sunday, 28 February 2027. */
function remember({ marks = '', isReached = false, currentStreak = 0, longestStreak = 0 }) {
  const dailyProgress = [...marks].map((mark, index): DailyProgressEntry => {
    const date = new Date(Date.UTC(2027, 1, 28 + index)).toISOString().slice(0, 10);
    return { date, progress: MARKS[mark] ?? 'empty', weekday: '' };
  });
  const profile = { id: 1, goalReachedToday: isReached };
  store.dispatch(fetchCurrentProfileInfoFulfilled({ profile, user: { id: 1 } } as never));
  store.dispatch(fetchUserProgressFulfilled({ currentStreak, longestStreak, freezeOpportunityDays: 0, dailyProgress }));
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const readDays = () => screen.getAllByRole('img').map((day) => day.getAttribute('aria-label'));

test.each([
  ['on a Monday', 'ct', true, 'UTC', '2027-03-01T10:00Z', '1 day', 0],
  ['after a missed Tuesday', 'cc ct', true, 'UTC', '2027-03-04T10:00Z', '2 days', 3],
  ['with a frozen day', 'ccfct', false, 'UTC', '2027-03-04T10:00Z', '2 days', 3],
  ['on a Monday morning in Sydney', 'ct', false, 'Australia/Sydney', '2027-02-28T21:00Z', '0 days', 0],
  ['on a Sunday evening in Los Angeles', 'ccccccct', true, 'America/Los_Angeles', '2027-03-08T02:00Z', '7 days', 6],
])('%s, score and strip tell of the same week', (_when, marks, isReached, zone, time, score, place) => {
  jest.spyOn(locale, 'getTimeZone').mockReturnValue(zone);
  jest.setSystemTime(new Date(time));
  remember({ marks, isReached });
  expect(getTooltipTexts('weekly-leaderboard').subtitle?.[1]).toBe(`${score}.\n\n`);

  render(<RootTabsStreakHudCalendarWeek disableTooltip />, { wrapper: WithStore });
  const days = readDays();
  expect([days.length, days[0]?.slice(0, 7), days[6]?.slice(0, 7)]).toEqual([7, '1 March', '7 March']);
  expect(days.findIndex((day) => day?.includes('today'))).toBe(place);
});

test('the days around today end with tomorrow, and a saved streak shows its freezes', () => {
  jest.spyOn(locale, 'getTimeZone').mockReturnValue('UTC');
  jest.setSystemTime(new Date('2027-03-06T10:00Z'));
  remember({ marks: 'ccccoot' });
  render(<RootTabsStreakHudCalendarWeek type="previous" freezeSuccess disableTooltip />, { wrapper: WithStore });
  const days = readDays();
  expect(days.map((day) => day?.split(' ')[0]).join()).toBe('1,2,3,4,5,6,7');
  expect(days.filter((day) => day?.includes('saved by a freeze'))).toHaveLength(2);
  expect(days[5]).toContain('today');
});

test.each([
  [1, 1, 'Your longest streak is 1 day long. Your current is your longest.'],
  [0, 10, 'Your longest streak was 10 days long. Your current is 0 days long. '],
])('a streak of %i after one of %i', (currentStreak, longestStreak, text) => {
  remember({ currentStreak, longestStreak });
  expect(getTooltipTexts('longest-streak').subtitle?.join('')).toBe(text);
});
