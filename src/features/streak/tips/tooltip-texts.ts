import { getLocalDay } from '@/foundation/device/local-day';
import { getSingularOrPlural } from '@/foundation/texts/text-functions';
import { selectCurrentUserStreaks, selectUserProgress } from '@/store/profile/profile-selectors';
import { store } from '@/store/store';
import { STREAK_TEXTS } from '@/texts/pages/streaks';

import { getDay, getDaysSinceMonday } from './week';

export type ProgressiveTooltipType =
  | 'streak-challenge'
  | 'weekly-leaderboard'
  | 'streak-freezes'
  | 'longest-streak'
  | 'user-stats'
  | 'name-badges'
  | 'reading-style'
  | 'feed-labels'
  | 'topic-stats';

const TEXTS = STREAK_TEXTS['bv.ProgressiveTooltipsDrawer'];

export const countDays = (count: number) => `${count} ${getSingularOrPlural(count, 'day', 'days')}`;

/** With the reader's numbers as they are now. Every second part of the subtitle is emphasised. */
export function getTooltipTexts(type: ProgressiveTooltipType | undefined) {
  const { title, subtitle } = (type && TEXTS.tooltips[type]) ?? {};
  if (type === 'weekly-leaderboard') return { title, subtitle: TEXTS.weeklyScore(countDays(getWeeklyScore())) };
  if (type === 'longest-streak') return { title, subtitle: describeLongestStreak() };
  return { title, subtitle };
}

/** The days reached since Monday, back to the last one missed. */
function getWeeklyScore() {
  const state = store.getState();
  const { dailyProgress } = selectUserProgress(state);
  const today = getLocalDay().date;
  let score = selectCurrentUserStreaks(state).goalReachedToday ? 1 : 0;
  for (let daysAgo = 1; daysAgo <= getDaysSinceMonday(today); daysAgo++) {
    const day = getDay(today, -daysAgo).toISOString().slice(0, 10);
    const progress = dailyProgress.find(({ date }) => date === day)?.progress;
    if (progress === 'empty') break;
    if (progress === 'checked') score++;
  }
  return score;
}

function describeLongestStreak() {
  const { longestStreak, currentStreak } = selectCurrentUserStreaks(store.getState());
  const longest = countDays(longestStreak);
  if (currentStreak === longestStreak) return TEXTS.longestIsCurrent(longest);
  return TEXTS.longestWasEarlier(longest, countDays(currentStreak));
}
