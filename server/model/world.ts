import type { Sql } from './database.ts';

/** What the rules and endpoints work on. */
export type World = {
  sql: Sql;
  /** The only clock: tests turn it. */
  now: () => Date;
  /** Stands in for the mail service. */
  tell: (line: string) => void;
};

export const dayOf = (time: Date | number) => new Date(time).toISOString().slice(0, 10);

export const DAY = 86_400_000;

export const shiftDay = (day: string, days: number) => dayOf(Date.parse(day) + days * DAY);

/** For what happened before. */
export const daysAgo = (world: World, days: number): World => ({
  ...world,
  now: () => new Date(world.now().getTime() - days * DAY),
});
