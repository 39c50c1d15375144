import type { DailyProgressEntry, UserProgressReply } from '@corvane/contract/account';

import { type Account, changeDetails, findAccount, todayOf } from './accounts.ts';
import { orNotFound } from './refusal.ts';
import { freezesForStreak, type Marks, mondaysBetween, MOST_FREEZES, readStreaks } from './streaks.ts';
import { shiftDay, type World } from './world.ts';

type DayRow = { date: string; mark: 'checked' | 'frozen' };

function readMarks({ sql }: World, userId: number): Marks {
  const rows = sql.all<DayRow>`select date, mark from days where user_id = ${userId} and mark <> 'visited'`;
  return new Map(rows.map(({ date, mark }) => [date, mark]));
}

/** Streaks, marks and freezes as they stand today; the Mondays since the last look have brought theirs. */
export function lookAtDays(world: World, account: Account) {
  const today = todayOf(world, account);
  const { freezes, freezes_until } = account.details;
  const mondays = mondaysBetween(freezes_until, today);
  if (mondays > 0)
    changeDetails(world, account, { freezes: Math.min(MOST_FREEZES, freezes + 2 * mondays), freezes_until: today });
  const marks = readMarks(world, account.id);
  return { today, marks, freezes: account.details.freezes, ...readStreaks(marks, today, account.details.freezes) };
}

export function visit(world: World, account: Account) {
  world.sql.run`insert or ignore into days values (${account.id}, ${todayOf(world, account)}, 'visited')`;
}

/** The day's goal is one finished chapter. It also spends the freezes that the missed days before it need. */
export function reachGoal(world: World, userId: number) {
  const account = orNotFound(findAccount(world, userId));
  const { today, marks, freezes, previous, coverable } = lookAtDays(world, account);
  if (marks.get(today) === 'checked') return;
  const mark = (day: string, as: DayRow['mark']) =>
    world.sql.run`insert into days values (${userId}, ${day}, ${as}) on conflict do update set mark = excluded.mark`;
  coverable.forEach((day) => mark(day, 'frozen'));
  mark(today, 'checked');
  const left = freezes - coverable.length + freezesForStreak(previous + 1);
  changeDetails(world, account, { freezes: Math.min(MOST_FREEZES, left) });
}

export function readUserProgress(world: World, account: Account): UserProgressReply {
  const days = lookAtDays(world, account);
  const monthStart = `${days.today.slice(0, 7)}-01`;
  const weekAgo = shiftDay(days.today, -7);
  return {
    daily_progress: listDays(days, monthStart < weekAgo ? monthStart : weekAgo, days.today),
    current_streak: days.current,
    previous_streak: days.previous,
    longest_streak: days.longest,
    total_freezes: days.freezes,
  };
}

/** `month` is YYYY-MM. */
export function readMonth(world: World, account: Account, month: string) {
  const days = lookAtDays(world, account);
  const last = shiftDay(`${shiftDay(`${month}-01`, 31).slice(0, 7)}-01`, -1);
  return listDays(days, `${month}-01`, last < days.today ? last : days.today);
}

type Days = Pick<ReturnType<typeof lookAtDays>, 'today' | 'marks' | 'coverable'>;

function listDays({ today, marks, coverable }: Days, first: string, last: string) {
  const list: DailyProgressEntry[] = [];
  for (let date = first; date <= last; date = shiftDay(date, 1)) {
    const missed = coverable.includes(date) ? 'freeze-opportunity' : 'empty';
    const weekday = new Date(date).toLocaleDateString('en', { weekday: 'long', timeZone: 'UTC' });
    list.push({ date, weekday, progress: date === today ? 'today' : (marks.get(date) ?? missed) });
  }
  return list;
}
