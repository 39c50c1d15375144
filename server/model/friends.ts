import type { LeaderboardReply, UsersReply } from '@corvane/contract/social';

import { type Account, findAccount } from './accounts.ts';
import { lookAtDays } from './goals.ts';
import { type Page, pageOf } from './pages.ts';
import { shortUser } from './people.ts';
import { shiftDay, type World } from './world.ts';

type Row = { id: number };

const findAll = (world: World, rows: Row[]) => rows.flatMap(({ id }) => findAccount(world, id) ?? []);

export function listFollowers(world: World, id: number, page: Page): UsersReply {
  const rows = world.sql.all<Row>`select user_id id from follows where followed_id = ${id} order by rowid`;
  return pageOf(findAll(world, rows).map(shortUser), page, `user/${id}/followers/`);
}

export function listFollowing(world: World, id: number, page: Page): UsersReply {
  const rows = world.sql.all<Row>`select followed_id id from follows where user_id = ${id} order by rowid`;
  return pageOf(findAll(world, rows).map(shortUser), page, `user/${id}/following/`);
}

const MOST_FOUND = 20;

/** Whose username begins with the text, for mentions. A block hides both from each other. */
export function searchPeople(world: World, readerId: number, text: string): UsersReply {
  const rows = world.sql.all<Row>`select id from users
    where substr(username, 1, length(${text})) = ${text} collate nocase
      and id not in (select other_id from kept_apart where user_id = ${readerId})
    order by username limit ${MOST_FOUND}`;
  return { objects: findAll(world, rows).map(shortUser) };
}

export function follow(world: World, id: number, others: number[]) {
  for (const other of others)
    world.sql.run`insert or ignore into follows select ${id}, id from users where id = ${other} and id <> ${id}
      and id not in (select other_id from kept_apart where user_id = ${id})`;
}

/** The reader among those they follow, by the days of this week or by streaks. */
export function readLeaderboard(world: World, reader: Account, type?: string): LeaderboardReply {
  const followed = world.sql.all<Row>`select followed_id id from follows where user_id = ${reader.id}`;
  const rows = [reader, ...findAll(world, followed)].map((account) => {
    const days = lookAtDays(world, account);
    const streak = type === 'weekly' ? countThisWeek(days) : type === 'longest' ? days.longest : days.current;
    return { streak, user: shortUser(account) };
  });
  rows.sort((one, other) => other.streak - one.streak);
  return { leaderboard: rows.map((row, index) => ({ position: index + 1, ...row })) };
}

/** The days reached since Monday, back to the last one missed. The app tells readers their own number in this way. */
function countThisWeek({ today, marks, coverable }: ReturnType<typeof lookAtDays>) {
  const monday = shiftDay(today, -((new Date(today).getUTCDay() + 6) % 7));
  let count = marks.get(today) === 'checked' ? 1 : 0;
  for (let day = shiftDay(today, -1); day >= monday; day = shiftDay(day, -1)) {
    if (!marks.has(day) && !coverable.includes(day)) break;
    if (marks.get(day) === 'checked') count++;
  }
  return count;
}
