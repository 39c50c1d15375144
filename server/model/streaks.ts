import { DAY, shiftDay } from './world.ts';

/** Days on which the goal was reached, and missed days that a freeze has covered. */
export type Marks = ReadonlyMap<string, 'checked' | 'frozen'>;

export type Streaks = {
  current: number;
  /** What today's goal would continue: the streak before missed days that freezes can still cover. */
  previous: number;
  longest: number;
  /** Those missed days. */
  coverable: string[];
};

export const MOST_FREEZES = 5;

export function readStreaks(marks: Marks, today: string, freezes: number): Streaks {
  const longest = longestStreak(marks);
  // After a flight west the last day of a streak may be tomorrow.
  const last = [shiftDay(today, 1), today].find((day) => marks.get(day) === 'checked');
  if (last) {
    const current = countBack(marks, last);
    return { current, previous: current, longest, coverable: [] };
  }
  const missed: string[] = [];
  let day = shiftDay(today, -1);
  while (!marks.has(day) && missed.length < freezes) {
    missed.push(day);
    day = shiftDay(day, -1);
  }
  const streak = countBack(marks, day);
  const isFrozen = streak > 0 && missed.length > 0;
  return { current: isFrozen ? 0 : streak, previous: streak, longest, coverable: isFrozen ? missed : [] };
}

/** Frozen days hold a streak together without counting. */
function countBack(marks: Marks, from: string) {
  let count = 0;
  for (let day = from; marks.has(day); day = shiftDay(day, -1)) if (marks.get(day) === 'checked') count++;
  return count;
}

function longestStreak(marks: Marks) {
  const lastDays = [...marks.keys()].filter((day) => !marks.has(shiftDay(day, 1)));
  return Math.max(0, ...lastDays.map((day) => countBack(marks, day)));
}

/** Day 7, 14 and 30 of each thirty streak days bring 1, 2 and 3 freezes. */
export function freezesForStreak(streak: number) {
  return { 7: 1, 14: 2, 0: 3 }[streak % 30] ?? 0;
}

/** Each Monday brings two. */
export function mondaysBetween(after: string, until: string) {
  // 5 January 1970 was a Monday.
  const mondays = (day: string) => Math.floor((Date.parse(day) / DAY - 4) / 7);
  return Math.max(0, mondays(until) - mondays(after));
}
